/*
 * Supplies the shared credential form with the phone field, its texts and a request for a reset
 * code. The key of this screen's route travels with the request to ResetPassword, which needs it
 * to close the screens once the password is set.
 */
import { useRoute } from '../../core/navigation/screen';
import { useAppDispatch } from '../../core/store/store';
import { CredentialForm } from '../forms/CredentialForm';
import { phoneField } from '../forms/phoneField';
import { forgotPasswordRequest } from './requests';
import { ForgotPasswordDictionary as texts } from './texts';

/**
 * Compared with the server's answer character for character, and only under status 403. Another
 * 403 falls through to the field check.
 */
const tooMany = 'Token threshold for this type of token reached.';

/** Requests a code for a user who has forgotten the password. */
export default function ForgotPassword() {
  const dispatch = useAppDispatch();
  const { key } = useRoute();
  return (
    <CredentialForm
      {...phoneField}
      title={texts.forget_password}
      fieldTitle={texts.phone_number}
      placeholder={texts.enter_ur_phone_number}
      buttonText={texts.recover_password}
      invalidText={texts.invalid_phone_number}
      send={(phone_number) => dispatch(forgotPasswordRequest(phone_number, key))}
      explain={({ status, answer, fields }) => {
        if (status === 403 && answer.response_description === tooMany) return texts.try_later;
        return fields.includes('phone_number') ? texts.invalid_phone_number : undefined;
      }}
    />
  );
}
