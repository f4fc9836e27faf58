/*
 * Shows the introduction, which the wizard's first step shows too, above a button that opens a new
 * draft through startAdvertisement. It keeps no state.
 */
import { useAppDispatch } from '../../core/store/store';
import { Landing } from '../../kit/steps/Landing';
import { startAdvertisement } from '../start';
import { introduction } from './introduction';

/** The tab from which a home is published. */
export default function LandingPageComponent() {
  const dispatch = useAppDispatch();
  return (
    <Landing
      introduction={introduction}
      buttonText="ثبت آگهی رایگان"
      durationText="زمان مورد نیاز: ۵ دقیقه"
      onStart={() => dispatch(startAdvertisement())}
    />
  );
}
