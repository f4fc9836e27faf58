import { shownAdvertisement } from '../../advertisement/reducer';
import type { StoreState } from '../../core/store/store';
import type { Tier } from '../../reference/values';
import type { Subject } from '../types';
import { type CardKind, cards } from './cards';

interface Shelf {
  title: string;
  card: CardKind;
  /** Each tier is sold for several periods. */
  hasPeriods?: boolean;
  /** The record that is being upgraded, which names its current package. */
  holder?: (state: StoreState) => { id: number; package_title: Tier | null } | null | undefined;
}

export const shelves: Record<Subject, Shelf> = {
  advertisement: {
    title: 'انتخاب نوع آگهی',
    card: cards.AdvertisementPackageCardComponent,
    holder: shownAdvertisement,
  },
  agent: {
    title: 'ارتقاء عضویت مشاور',
    card: cards.AgentPackageCardComponent,
    hasPeriods: true,
    holder: ({ auth }) => auth.user?.agent,
  },
  agency: {
    title: 'ارتقاء عضویت آژانس',
    card: cards.AgencyPackageCardComponent,
    hasPeriods: true,
    holder: ({ agency }) => agency.view.agency,
  },
  request: { title: 'ارتقاء درخواست من', card: cards.RequestPackageCardComponent },
};

/** The current tier of the record that is being upgraded. */
export function currentTier(state: StoreState): Tier | null {
  const { payment_type, upgrading_id } = state.payment;
  const holder = payment_type && shelves[payment_type].holder?.(state);
  return holder?.id === upgrading_id ? holder.package_title : null;
}
