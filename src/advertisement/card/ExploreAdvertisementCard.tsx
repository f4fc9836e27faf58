import { AdvertisementCard, type CardProps } from './AdvertisementCard';
import { exploreLook } from './looks';

/** The card of the search tab. */
export const ExploreAdvertisementCard = (props: CardProps) => <AdvertisementCard {...props} look={exploreLook} />;
