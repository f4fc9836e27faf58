import { useAppDispatch } from '../../core/store/store';
import { notFound, padlock } from '../../kit/pictures/drawings';
import { paymentNavigateByType } from '../../payment/actions';
import { purpleToBlue } from '../card/looks';
import { NoticeCard } from '../deck/NoticeCard';

interface SampleCardProps {
  is_fetching?: boolean;
  /** For the locked card: the request whose package hides homes, and their number. */
  lock?: { requestId: number; hiddenCount: number };
}

/** Shown while the homes are loading, if there are none, or for those that the request's package hides. */
export function SampleCardComponent({ is_fetching, lock }: SampleCardProps) {
  const dispatch = useAppDispatch();
  if (is_fetching) return <NoticeCard gradient={purpleToBlue} caption="لطفا چند لحظه صبر کنید" />;
  if (!lock)
    return (
      <NoticeCard
        gradient={purpleToBlue}
        picture={notFound}
        caption="متاسفانه هنوز آگهی در این دسته بندی یافت نشده است!"
      />
    );
  return (
    <NoticeCard
      gradient={purpleToBlue}
      picture={padlock}
      text={`${lock.hiddenCount} آگهی دیگر هم در این بخش وجود دارد که برای دیدن آنها باید درخواست خود را ارتقا دهید`}
      button={{
        label: 'ارتقا درخواست',
        onPress: () => dispatch(paymentNavigateByType('request', lock.requestId, 'Packages')),
      }}
    />
  );
}
