/*
 * Renders the form that sets or changes the mobile number of the account. A stored number switches
 * the title, the field and the placeholder to the wording for a change. The keyboard, the autofill
 * hint and the check come from `phoneField`, which accepts the full form of a number only.
 */
import { useRoute } from '../../core/navigation/screen';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { CredentialForm } from '../forms/CredentialForm';
import { phoneField } from '../forms/phoneField';
import { changePhoneNumberRequest } from './requests';
import { ChangePhoneNumberDictionary as texts } from './texts';

export default function UpdatePhoneNumber() {
  const dispatch = useAppDispatch();
  const { key } = useRoute();
  // Undefined without a user, and then the form words itself as for a first number.
  const number = useAppSelector((state) => state.auth.user?.phone_number);
  return (
    <CredentialForm
      {...phoneField}
      title={number ? texts.change_phone_number : texts.set_phone_number}
      current={number}
      fieldTitle={number ? texts.new_phone_number : texts.phone_number}
      placeholder={number ? texts.enter_ur_new_phone_number : texts.enter_ur_phone_number}
      buttonText={texts.set_phone_number}
      invalidText={texts.invalid_phone_number}
      send={(new_phone_number) => dispatch(changePhoneNumberRequest({ new_phone_number, navigation_key: key }))}
      explain={({ status, fields }) => {
        if (status === 400) return texts.something_happened;
        // The name must match the key sent in the body, since the refusal lists fields by it.
        return fields.includes('new_phone_number') ? texts.duplicate_phone_number : undefined;
      }}
    />
  );
}
