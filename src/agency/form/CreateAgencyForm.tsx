/*
 * Joins the header, the fields and the submit button to the agency form in the store. A submit
 * runs check, which returns a complaint, saves, or first shows a notice when a paper is missing.
 * Whether saving registers or updates depends on the form's id alone. Leaving by the cancel icon
 * asks for confirmation first.
 */
import { useState } from 'react';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { ConfirmModalComponent } from '../../kit/dialogs/ConfirmModalComponent';
import { InfoModalComponent } from '../../kit/dialogs/InfoModalComponent';
import { FormScreen } from '../../kit/forms/FormScreen';
import type { Refusal } from '../../kit/forms/refusal';
import { useForm } from '../../kit/forms/useForm';
import { AgencyFields } from './AgencyFields';
import { complaintAbout } from './agencyForm';
import { requestStoreAgency, requestUpdateAgency, STORE_PATH } from './requests';
import { TopHeaderComponent } from './TopHeaderComponent';

/**
 * This is a notice and no refusal: the agency is saved as soon as the user closes it.
 */
const NO_PAPERS =
  'شما جواز کسب و یا کارت مباشر خود را آپلود نکرده اید. توجه داشته باشید که امکان بررسی و نمایش پروفایل آژانس شما در سیستم تا زمان آپلود این مدارک وجود ندارد.';

/**
 * A 403 has this meaning for the registration request alone, hence the test of the url. Other
 * refusals give undefined.
 */
const explain = ({ status, url }: Refusal) =>
  status === 403 && url.endsWith(STORE_PATH) ? 'شما دارای یک آژانس مشاور املاک هستید.' : undefined;

/** Here a user registers an agency, and its manager edits it. */
export default function CreateAgencyForm() {
  const dispatch = useAppDispatch();
  const { agency: form, isFetching } = useAppSelector((state) => state.agency.create);
  const [isLeaving, setIsLeaving] = useState(false);
  const [lacksPapers, setLacksPapers] = useState(false);

  // The id is null until the agency is registered. If an upload fails after that, the next submit
  // therefore updates the same agency.
  const save = () => dispatch(form.id === null ? requestStoreAgency() : requestUpdateAgency());
  const check = () => {
    // Without a complaint check returns undefined, also when it has just opened the notice and
    // nothing is sent yet.
    const complaint = complaintAbout(form);
    if (complaint) return complaint;
    // One paper is not enough: a form with a license but no affiliate_card gets the notice too.
    if (form.license && form.affiliate_card) save();
    else setLacksPapers(true);
  };
  const { submit, message } = useForm((state) => state.agency.create, check, explain);

  return (
    <FormScreen
      title="ثبت مشخصات آژانس"
      iconName="cancel"
      iconPlace="left"
      onIconClicked={() => setIsLeaving(true)}
      buttonText="ثبت آژانس"
      isFetching={isFetching}
      onSubmit={submit}
    >
      <TopHeaderComponent logo={form.logo} cover_photo={form.cover_photo} />
      <AgencyFields form={form} />
      {message}
      <InfoModalComponent
        visibility={lacksPapers}
        text={NO_PAPERS}
        onHide={() => {
          setLacksPapers(false);
          save();
        }}
      />
      <ConfirmModalComponent
        isVisible={isLeaving}
        text="برای خروج از فرایند ویرایش پروفایل اطمینان دارید؟"
        onPressYes={() => dispatch(createNavigationGoBack())}
        onHide={() => setIsLeaving(false)}
      />
    </FormScreen>
  );
}
