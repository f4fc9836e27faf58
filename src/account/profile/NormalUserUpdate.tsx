/*
 * Edits the user's names, gender, birth date and picture, while phone number, e-mail and password
 * are only shown with links to their own screens. What the user changes is kept apart from the
 * stored user and laid over it for display. On submitting, readForm turns both into either a
 * complaint, which the form shows, or the changes to send.
 */
import { useState } from 'react';
import { useRoute } from '../../core/navigation/screen';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { SegmentBar } from '../../kit/fields/choice/SegmentBar';
import { FieldFrame } from '../../kit/fields/FieldFrame';
import { TextInputFieldComponent } from '../../kit/fields/text/TextInputFieldComponent';
import { AccountFormScreen } from '../forms/AccountFormScreen';
import { useAccountForm } from '../forms/useAccountForm';
import type { User } from '../types';
import { CredentialRow } from './CredentialRow';
import { ProfileDictionary as texts } from './dictionary';
import { updateUserDataRequest } from './requests';
import { UserPictureField } from './UserPictureField';
import { type Edits, formOf, readForm } from './userForm';

/**
 * The ids are the values stored as the user's gender; press casts them back to that type, so an id
 * outside it would go unnoticed by the compiler.
 */
const genders = [
  { id: 'FEMALE', label: texts.female },
  { id: 'MALE', label: texts.male },
];
const optional = (title: string) => `${title} (اختیاری)`;

/** The user's own data and picture. */
export default function NormalUserUpdate() {
  const user = useAppSelector((state) => state.auth.user);
  // The form below needs a user for its hooks, so nothing is drawn until there is one.
  return user && <UserDataForm user={user} />;
}

function UserDataForm({ user }: { user: User }) {
  const dispatch = useAppDispatch();
  // The screen can be opened without params; the request then gets undefined as the screen to go
  // to.
  const { params } = useRoute<'NormalUserUpdate'>();
  // Holds only touched fields. It starts empty, so an untouched form hands readForm no edits.
  const [edits, setEdits] = useState<Edits>({});
  // Builds on the earlier state, so two edits in one batch are both kept. The name fields drop
  // leading blanks before they get here, but keep trailing ones, or a space between two words
  // could not be typed.
  const edit = (changes: Edits) => setEdits((earlier) => ({ ...earlier, ...changes }));
  // Edits win over stored values: with { surname: 'B' } the surname shows B and the other fields
  // still follow the user in the store, even if it is refreshed meanwhile.
  const form = { ...formOf(user), ...edits };

  const { submit, message } = useAccountForm(() => {
    const result = readForm(user, edits);
    // Returning the text stops the submission before anything is dispatched. Returning nothing, as
    // at the end, means that the form had no fault.
    if ('complaint' in result) return result.complaint;
    dispatch(updateUserDataRequest(result.changes, params?.navigateToName));
  });

  return (
    <AccountFormScreen title={texts.update_user_data} iconName="cancel" buttonText={texts.submit} onSubmit={submit}>
      <UserPictureField path={user.display_picture_path} />
      <TextInputFieldComponent
        titleText={texts.name}
        placeholder={texts.enter_ur_name}
        value={form.first_name}
        onChange={(text) => edit({ first_name: String(text).trimStart() })}
      />
      <TextInputFieldComponent
        titleText={texts.surname}
        placeholder={texts.enter_ur_surname}
        value={form.surname}
        onChange={(text) => edit({ surname: String(text).trimStart() })}
      />
      <CredentialRow
        title={texts.phone_number}
        value={user.phone_number}
        placeholder={texts.enter_ur_phone_number}
        changeText={texts.change_phone_number}
        changedOn="UpdatePhoneNumber"
      />
      <FieldFrame look="stack" title={texts.gender}>
        <SegmentBar
          label={texts.gender}
          options={genders}
          chosen={[form.gender]}
          isMultiple={false}
          press={(gender) => edit({ gender: gender as User['gender'] })}
        />
      </FieldFrame>
      <CredentialRow
        title={optional(texts.email)}
        value={user.email}
        placeholder={texts.enter_ur_email}
        changeText={texts.change_email}
        changedOn="UpdateEmail"
      />
      <CredentialRow
        title={optional(texts.password)}
        value={user.has_password ? '••••••••' : null}
        placeholder={texts.enter_ur_password}
        changeText={texts.change_password}
        changedOn="UpdatePassword"
      />
      <TextInputFieldComponent
        titleText={optional(texts.date_of_birth)}
        placeholder="1396/06/30"
        isDate
        keyboardType="number-pad"
        value={form.date_of_birth}
        onChange={(text) => edit({ date_of_birth: String(text) })}
      />
      {message}
    </AccountFormScreen>
  );
}
