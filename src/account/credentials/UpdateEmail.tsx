/*
 * Renders the form that sets or changes the e-mail address of the account. The stored address
 * decides between the wording for a first address and that for a change. What passes the pattern
 * is trimmed and dispatched together with the key of this route, so that the code step can later
 * close everything from this form upwards.
 */
import { useRoute } from '../../core/navigation/screen';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { CredentialForm } from '../forms/CredentialForm';
import { changeEmailRequest } from './requests';
import { ChangeEmailDictionary as texts } from './texts';

const address =
  /^(([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*)|(".+"))@((\[[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}])|(([a-zA-Z\-0-9]+\.)+[a-zA-Z]{2,}))$/;

export default function UpdateEmail() {
  const dispatch = useAppDispatch();
  const { key } = useRoute();
  const email = useAppSelector((state) => state.auth.user?.email);
  return (
    <CredentialForm
      title={email ? texts.change_email : texts.set_email}
      current={email}
      fieldTitle={email ? texts.new_email : texts.email}
      placeholder={email ? texts.enter_ur_new_email : texts.enter_ur_email}
      keyboardType="email-address"
      autoComplete="email"
      buttonText={texts.set_email}
      isValid={(text) => address.test(text.trim())}
      invalidText={texts.invalid_email}
      send={(new_email) => dispatch(changeEmailRequest({ new_email, navigation_key: key }))}
      explain={({ status, fields }) => {
        if (status === 400) return texts.something_happened;
        // A refusal that does not name the field gets no text from here.
        return fields.includes('new_email') ? texts.duplicate_email : undefined;
      }}
    />
  );
}
