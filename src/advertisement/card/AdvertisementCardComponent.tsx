import { AdvertisementCard, type CardProps } from './AdvertisementCard';
import { stackLook } from './looks';

interface AdvertisementCardComponentProps extends Omit<CardProps, 'isFullWidth'> {
  fullWidth?: boolean;
}

/** The card of the lists outside the search tab: own, liked, an agent's and an agency's homes. */
export const AdvertisementCardComponent = ({ fullWidth, ...props }: AdvertisementCardComponentProps) => (
  <AdvertisementCard {...props} isFullWidth={fullWidth} look={stackLook} />
);
