import { AppConfig } from '../../core/settings';
import type { Advertisement } from '../types';

/** Whom the buttons at the foot of a home's page reach: the first agent, else the owner. */
export const contactNumber = ({ agents, owner }: Pick<Advertisement, 'agents' | 'owner'>): string | null =>
  (agents?.length ? agents[0].user.phone_number : owner?.phone_number) ?? null;

/** The server may withhold the owner by an empty record, too. */
export const knownOwner = ({ owner }: Pick<Advertisement, 'owner'>) =>
  owner && Object.keys(owner).length ? owner : null;

/** Why there is nobody to call. */
export const withheldContactText = (market: string = AppConfig.market_type): string =>
  market === 'bazaar'
    ? 'شما مجاز به مشاهده اطلاعات تماس این آگهی نیستید. لطفا با بخش پشتیبانی تماس بگیرید.'
    : 'برای مشاهده اطلاعات تماس این آگهی، باید از پکیجهای پیشرفته و غیر رایگان وارنو استفاده کنید. برای اطلاع از شرایط استفاده، حساب کاربری خود را از منوی پروفایل ارتقا دهید یا با پشتیبانی فروش تماس بگیرید.';
