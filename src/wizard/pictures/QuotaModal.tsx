import { useEffect, useState } from 'react';
import { AppConfig } from '../../core/settings';
import { type StoreState, useAppDispatch, useAppSelector } from '../../core/store/store';
import { InfoModalComponent } from '../../kit/dialogs/InfoModalComponent';
import { toPersianDigits } from '../../rules/digits';
import { clearStoreFailure } from '../actions';

// In a right-to-left sentence, a blank would put the area code behind the number.
const phoneNumber = toPersianDigits(AppConfig.support_phone_number).replaceAll(' ', '');

function isOverQuota({ advertisement: { view } }: StoreState): boolean {
  const { error } = (view.advertisement ?? {}) as { error?: { status?: number } | null };
  return error?.status === 403;
}

/** Says what to do when the server has refused one more free advertisement. */
export function QuotaModal() {
  const dispatch = useAppDispatch();
  const isRefused = useAppSelector(isOverQuota);
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    if (!isRefused) return;
    setIsOpen(true);
    dispatch(clearStoreFailure());
  }, [isRefused, dispatch]);
  return (
    <InfoModalComponent
      visibility={isOpen}
      titleText="ارتقا عضویت"
      text={`سقف تعداد مجاز آگهی رایگان شما به اتمام رسیده است. برای ثبت آگهی های بیشتر، باید عضویت خود را از منوی پروفایل ارتقا دهید یا با بخش پشتیبانی به شماره  ${phoneNumber} تماس بگیرید.`}
      onHide={() => setIsOpen(false)}
    />
  );
}
