import type { Advertisement, AdvertisementItem, PresaleTerms, RentTerms, SaleTerms } from '../types';

export type Terms = Partial<SaleTerms & PresaleTerms & RentTerms>;

type WithTerms = Pick<AdvertisementItem, 'advertisement_type' | 'sale' | 'rent' | 'presale'>;

/** What belongs to the type of the advertisement: contributions and advice have no terms. */
export function termsOf(home: WithTerms): Terms | null {
  const { title } = home.advertisement_type;
  return title === 'sale' || title === 'rent' || title === 'presale' ? home[title] : null;
}

/** The colour of the type's badge. */
export function typeColor(title: Advertisement['advertisement_type']['title']): string {
  if (title === 'rent') return '#1FB6FF';
  return title === 'sale' || title === 'presale' ? '#7B67FF' : '#FF3366';
}
