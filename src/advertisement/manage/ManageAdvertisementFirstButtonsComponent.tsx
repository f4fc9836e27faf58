/*
 * Offers a pair of buttons that both navigate by a dispatched action. The visitors' page is opened
 * without an id, so it depends on the home that the store has on show, while the way to the
 * packages carries the id of this home.
 */
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch } from '../../core/store/store';
import { ImageCatalogue } from '../../kit/pictures/images';
import { paymentNavigateByType } from '../../payment/actions';
import type { SectionProps } from '../profile/sections/sections';
import { ButtonPair } from './ButtonPair';

/** See the home as visitors do, or choose a better package for it. */
export function ManageAdvertisementFirstButtonsComponent({ advertisement: { id } }: SectionProps) {
  const dispatch = useAppDispatch();
  return (
    <ButtonPair
      right={{ text: 'مشاهده آگهی', onPress: () => dispatch(createNavigate('AdvertisementProfile')) }}
      left={{
        text: 'ارتقاء آگهی',
        picture: ImageCatalogue.medal,
        onPress: () => dispatch(paymentNavigateByType('advertisement', id, 'Packages')),
      }}
    />
  );
}
