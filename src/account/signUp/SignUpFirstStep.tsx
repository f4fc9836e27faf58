/*
 * Collects a first name, a surname and a phone number for a new account and sends them once all
 * three pass their checks. The texts live in this component's state, which starts from the
 * registration kept in the store, if there is one. The keyboard's submit key leads from first name
 * to surname to phone, and from there both that key and the button call `submit`. A refusal that
 * names `phone_number` opens a dialog that offers the way to login.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector, useAppStore } from '../../core/store/store';
import { ConfirmModalComponent } from '../../kit/dialogs/ConfirmModalComponent';
import { useMaySpeak } from '../../kit/forms/ScreenMessage';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { EntryScreen } from '../entry/EntryScreen';
import { LargeButtonComponent } from '../entry/LargeButtonComponent';
import { PhoneInput } from '../entry/PhoneInput';
import { RoundedInputComponent } from '../entry/RoundedInputComponent';
import { LoginDictionary } from '../entry/texts';
import { isNewName, isPhoneNumber } from '../forms/rules';
import { useAccountForm } from '../forms/useAccountForm';
import { registerWithPhoneNumberRequest } from './requests';
import { openTerms } from './terms';

/** The sign-up form. Each text is null until it is typed, unless it is kept from an earlier try. */
export default function SignUpFirstStep() {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const isFetching = useAppSelector((state) => state.auth.isFetching);
  const maySpeak = useMaySpeak();
  // Read once, on the first render, and not subscribed to: a later change of `register` in the
  // store neither redraws the form nor replaces what the user is typing. It also decides which
  // field gets the focus at the start.
  const [earlier] = useState(() => getState().auth.register);
  const [firstName, setFirstName] = useState(earlier?.first_name ?? null);
  const [surname, setSurname] = useState(earlier?.surname ?? null);
  const [phone, setPhone] = useState(earlier?.phone_number ?? null);
  // Set by a refusal and cleared when the dialog hides. The dialog needs `maySpeak` as well, so
  // this can be true while nothing is shown.
  const [isTaken, setIsTaken] = useState(false);
  const firstNameField = useRef<TextInput>(null);
  const surnameField = useRef<TextInput>(null);

  // The first callback checks the texts and sends them, and the second gets the `fields` of a
  // refusal. A text returned from the first stands for a failed check, and a run that gets as far
  // as the dispatch returns nothing.
  const {
    submit,
    field: phoneField,
    message,
  } = useAccountForm(
    () => {
      // Null counts as invalid here, although an untouched field shows no error of its own. The
      // checks run in the order of the fields and stop at the first failure, so the focus goes to
      // the topmost wrong name.
      if (firstName === null || !isNewName(firstName)) {
        firstNameField.current?.focus();
        return LoginDictionary.invalid_characters;
      }
      if (surname === null || !isNewName(surname)) {
        surnameField.current?.focus();
        return LoginDictionary.invalid_characters;
      }
      if (phone === null || !isPhoneNumber(phone)) return LoginDictionary.invalid_phone_number;
      // Typing only strips spaces at the start, so those at the end go here: "Sara " is sent as
      // "Sara".
      const form = { first_name: firstName.trim(), surname: surname.trim(), phone_number: phone.trim() };
      dispatch(registerWithPhoneNumberRequest(form));
    },
    ({ fields }) => {
      if (fields.includes('phone_number')) setIsTaken(true);
      return undefined;
    },
  );

  // What both name fields share. The error waits until the name is no longer null, so an empty
  // form doesn't open in red.
  const nameField = (name: string | null, setName: (name: string) => void) => ({
    value: name ?? '',
    error: name !== null && !isNewName(name),
    // Trimming the end too would make names of two words impossible to type: the space of "Sara "
    // would vanish at once and the next letter would join the first word.
    onChangeText: (text: string) => setName(text.trimStart()),
    maxLength: 255,
    returnKeyType: 'next' as const,
  });

  return (
    <EntryScreen title={LoginDictionary.register}>
      <RoundedInputComponent
        {...nameField(firstName, setFirstName)}
        ref={firstNameField}
        placeholder={LoginDictionary.name}
        autoComplete="given-name"
        autoFocus={!earlier}
        onSubmitEditing={() => surnameField.current?.focus()}
      />
      <RoundedInputComponent
        {...nameField(surname, setSurname)}
        ref={surnameField}
        placeholder={LoginDictionary.surname}
        autoComplete="family-name"
        onSubmitEditing={() => phoneField.current?.focus()}
      />
      <PhoneInput
        ref={phoneField}
        value={phone}
        onChangeText={setPhone}
        // After an earlier try the names are filled in, and the user has come back to change the number.
        autoFocus={!!earlier}
        onSubmitEditing={submit}
      />
      <LargeButtonComponent disabled={isFetching} onPress={submit}>
        {LoginDictionary.sign_up}
      </LargeButtonComponent>
      <View style={styles.terms}>
        <PersianTextRegularComponent style={styles.text}>با ثبت نام در varno، تمام</PersianTextRegularComponent>
        <PersianTextRegularComponent role="link" style={[styles.text, styles.link]} onPress={openTerms}>
          شرایط و قوانین
        </PersianTextRegularComponent>
        <PersianTextRegularComponent style={styles.text}>برنامه را قبول می کنم.</PersianTextRegularComponent>
      </View>
      {message}
      <ConfirmModalComponent
        isVisible={isTaken && maySpeak}
        text="شماره شما در سیستم فعال است. لطفا از گزینه ورود به حساب کاربری استفاده کنید"
        yesText={LoginDictionary.login}
        noText="متوجه شدم"
        noColor={colors.blue}
        onPressYes={() => dispatch(createNavigate('LoginFirstStep'))}
        onHide={() => setIsTaken(false)}
      />
    </EntryScreen>
  );
}

const styles = StyleSheet.create({
  terms: { flexDirection: 'row-reverse', flexWrap: 'wrap', justifyContent: 'center', columnGap: 4 },
  text: { fontSize: 12, color: colors.dark },
  link: { textDecorationLine: 'underline', color: colors.blue },
});
