import { type ComponentProps, useState } from 'react';
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch, useAppStore } from '../../core/store/store';
import { colors } from '../../kit/theme/colors';
import { CloseTopBarComponent } from '../entry/CloseTopBarComponent';
import { finishSignIn } from '../requests';
import { CodeScreen } from './CodeScreen';
import { smsInstruction, VerificationDictionary } from './texts';

interface SignInCodeScreenProps extends Pick<ComponentProps<typeof CodeScreen>, 'verify' | 'resend' | 'explain'> {
  phoneNumber: string;
}

/** The code screen of signing up and of signing in. */
export function SignInCodeScreen({ phoneNumber, verify, ...rest }: SignInCodeScreenProps) {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const [tokenBefore] = useState(() => getState().auth.accessToken);
  const title = VerificationDictionary.verify_number;

  // A code works only once. If it was accepted but the user could not be fetched, the next press only fetches the user.
  const verifyOnce = (code: string) => (getState().auth.accessToken === tokenBefore ? verify(code) : finishSignIn());

  return (
    <CodeScreen
      {...rest}
      bar={<CloseTopBarComponent childTextHeader={title} iconColor={colors.dark} />}
      isUnderBar
      instruction={smsInstruction}
      changeText={`تغییر ${VerificationDictionary.number}`}
      onChange={() => dispatch(createNavigate('SignUpFirstStep'))}
      sentTo={phoneNumber}
      buttonText={title}
      verify={verifyOnce}
    />
  );
}
