import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { createNavigate, createNavigationGoBack } from '../../core/navigation/actions';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { EntryScreen } from '../entry/EntryScreen';
import { LargeButtonComponent } from '../entry/LargeButtonComponent';
import { OrDivider } from '../entry/OrDivider';
import { PhoneInput } from '../entry/PhoneInput';
import { RoundedInputComponent } from '../entry/RoundedInputComponent';
import { LoginDictionary } from '../entry/texts';
import { isPasswordLongEnough, isPhoneNumber } from '../forms/rules';
import { useAccountForm } from '../forms/useAccountForm';
import { isWrongSecret } from '../forms/wrongSecret';
import { explainSignIn, loginWithPhoneNumberRequest } from './requests';

export default function LoginSecondStep() {
  const dispatch = useAppDispatch();
  const [phone, setPhone] = useState<string | null>(null);
  const phoneField = useRef<TextInput>(null);
  const [password, setPassword] = useState('');

  const { submit, field, message } = useAccountForm(
    () => {
      if (phone === null || !isPhoneNumber(phone)) {
        phoneField.current?.focus();
        return LoginDictionary.invalid_phone_number;
      }
      if (!isPasswordLongEnough(password)) return 'کلمه عبور می بایست بیش از ۶ کاراکتر باشد.';
      dispatch(loginWithPhoneNumberRequest({ username: phone.trim(), password: password.trim() }));
    },
    (refusal) => (isWrongSecret(refusal) ? LoginDictionary.invalid_credentials : explainSignIn(refusal)),
  );

  return (
    <EntryScreen title={LoginDictionary.login_with_password}>
      <PhoneInput
        ref={phoneField}
        value={phone}
        onChangeText={setPhone}
        autoFocus
        returnKeyType="next"
        onSubmitEditing={() => field.current?.focus()}
      />
      <View style={styles.passwordRow}>
        <RoundedInputComponent
          ref={field}
          iconName="key"
          placeholder={LoginDictionary.password}
          value={password}
          onChangeText={setPassword}
          onSubmitEditing={submit}
          secureTextEntry
          autoComplete="current-password"
          style={styles.password}
        />
        <Touchable
          role="link"
          hitSlop={10}
          style={styles.forgotten}
          onPress={() => dispatch(createNavigate('ForgotPassword'))}
        >
          <PersianTextRegularComponent style={styles.link}>
            {LoginDictionary.forgot_password}
          </PersianTextRegularComponent>
        </Touchable>
      </View>
      <LargeButtonComponent onPress={submit}>{LoginDictionary.login_with_password}</LargeButtonComponent>
      <OrDivider />
      <LargeButtonComponent isSecond onPress={() => dispatch(createNavigationGoBack())}>
        {LoginDictionary.login_with_otp}
      </LargeButtonComponent>
      {message}
    </EntryScreen>
  );
}

const styles = StyleSheet.create({
  passwordRow: { width: 293, alignSelf: 'center' },
  password: { paddingLeft: 105 },
  forgotten: { position: 'absolute', left: 15, top: 0, bottom: 0, justifyContent: 'center' },
  link: { fontSize: 12, color: colors.blue },
});
