import { AppConfig } from '../../core/settings';
import type { Advertisement } from '../types';

/** The number for the buttons at the foot of a home's page: that of the first agent, else of the owner. */
export const contactNumber = ({ agents, owner }: Pick<Advertisement, 'agents' | 'owner'>): string | null =>
  (agents?.length ? agents[0].user.phone_number : owner?.phone_number) ?? null;

/** Null if the server withholds the owner, for which it may also send an empty record. */
export const knownOwner = ({ owner }: Pick<Advertisement, 'owner'>) =>
  owner && Object.keys(owner).length ? owner : null;

/** Explains why the home shows no number to call. */
export const withheldContactText = (market: string = AppConfig.market_type): string =>
  market === 'bazaar'
    ? 'شما مجاز به مشاهده اطلاعات تماس این آگهی نیستید. لطفا با بخش پشتیبانی تماس بگیرید.'
    : 'برای مشاهده اطلاعات تماس این آگهی، باید از پکیجهای پیشرفته و غیر رایگان وارنو استفاده کنید. برای اطلاع از شرایط استفاده، حساب کاربری خود را از منوی پروفایل ارتقا دهید یا با پشتیبانی فروش تماس بگیرید.';
