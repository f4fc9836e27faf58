/*
 * Loads the packages for the chosen subject and shows them as a carousel, a spinner, a retry
 * notice or, where the app doesn't sell, a support line. What to load is read from the store, so
 * the subject must be there before the request is dispatched.
 */
import { useLayoutEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { ListNotice } from '../../kit/lists/ListNotice';
import { InterfaceDictionary } from '../../reference/dictionary';
import { setPaymentType, setUpgradingId } from '../actions';
import { tones } from '../look';
import { sellsInApp } from '../market';
import { PaymentScreen } from '../PaymentScreen';
import { packagesRequest } from '../requests';
import { Spinner } from '../Spinner';
import { usePurchaseReplaced } from '../usePurchaseReplaced';
import { CarouselComponent } from './CarouselComponent';
import { SupportLine } from './SupportLine';
import { shelves } from './shelves';

/** The packages that are on offer for what is being upgraded. */
export default function Packages() {
  const dispatch = useAppDispatch();
  const { payment_type, packages, isFetching } = useAppSelector((state) => state.payment);
  // Kept here because the carousel is unmounted while an invoice is created: the chosen card stays in view.
  const [slide, setSlide] = useState(0);

  // A layout effect runs before the first paint, so packages left from an earlier visit are
  // cleared before they can be seen.
  useLayoutEffect(() => {
    if (sellsInApp) dispatch(packagesRequest());
  }, [dispatch]);
  // Both values are put back before the fetch, because `packagesRequest` builds its path from the
  // `payment_type` in the store.
  usePurchaseReplaced((own) => {
    dispatch(setPaymentType(own.payment_type));
    dispatch(setUpgradingId(own.upgrading_id));
    if (sellsInApp) dispatch(packagesRequest());
  });

  if (!sellsInApp || !payment_type) {
    return (
      <PaymentScreen title="ارتقا عضویت">
        <SupportLine />
      </PaymentScreen>
    );
  }
  if (isFetching) return <Spinner />;
  // Once fetching has ended, null `packages` means the fetch brought none; an empty list still
  // shows the carousel, not the notice.
  return (
    <PaymentScreen title={shelves[payment_type].title} ground={tones.ground}>
      {packages ? (
        <CarouselComponent subject={payment_type} packages={packages} slide={slide} onSlide={setSlide} />
      ) : (
        <ListNotice text={InterfaceDictionary.connection_error.fa} onRetry={() => dispatch(packagesRequest())} />
      )}
    </PaymentScreen>
  );
}
