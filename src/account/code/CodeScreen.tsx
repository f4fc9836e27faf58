/*
 * Shows the form for a five-digit code and leaves the requests to its caller. Typed text is
 * cleaned into `code`, and submitting dispatches `verify` once all digits are there. A refusal
 * comes back through `useAccountForm`, where it can mark the code as wrong and have `explain` add
 * a message. `ResendRow` handles asking for another code and reports back when one was sent, so
 * that the field gets the focus again.
 */
import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type Thunk, useAppDispatch, useAppSelector } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { TextBox } from '../../kit/fields/text/TextBox';
import type { Refusal } from '../../kit/forms/refusal';
import { ScrollView } from '../../kit/lists/ScrollView';
import { FullScreenLoaderComponent } from '../../kit/loading/Indicator';
import { ImageCatalogue } from '../../kit/pictures/images';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { KeyboardRoom } from '../../platform/shell/keyboard';
import { StatusBarLook } from '../../platform/shell/statusBar';
import { toLatinDigits } from '../../rules/digits';
import { HeaderBlock } from '../entry/HeaderBlock';
import { LargeButtonComponent } from '../entry/LargeButtonComponent';
import { useAccountForm } from '../forms/useAccountForm';
import { isWrongSecret } from '../forms/wrongSecret';
import { ResendRow } from './ResendRow';
import { VerificationDictionary } from './texts';

/**
 * Both the cut-off while typing and the check before sending use this; the placeholder has to be
 * changed along with it.
 */
const LENGTH = 5;

/**
 * What differs between the uses of the screen: texts, the bar, and the thunks that verify and
 * resend.
 */
interface CodeScreenProps {
  bar: ReactNode;
  /** Whether the bar lies over the picture. */
  isUnderBar?: boolean;
  /**
   * Also read out as the label of the field, which has no visible label of its own.
   */
  instruction: string;
  /** The link that leads back to change the number or address, and the one to which the code was sent. */
  changeText: string;
  onChange: () => void;
  sentTo: string;
  buttonText: string;
  /**
   * Replaces the standard text for a wrong code.
   */
  wrongText?: string;
  /**
   * The result isn't awaited here; progress shows through `auth.isFetching` in the store.
   */
  verify: (code: string) => Thunk<unknown>;
  /**
   * Has to give a promise, because `ResendRow` waits for it before it allows another press.
   */
  resend: () => Thunk<Promise<unknown>>;
  /** Whether the notice that a code was sent is also shown when the screen opens. */
  opensWithNotice?: boolean;
  /** Returns a message for a refusal, in addition to the one for a wrong code. */
  explain?: (refusal: Refusal) => string | undefined;
}

/** Asks for the code that was sent by text message or e-mail. */
export function CodeScreen(props: CodeScreenProps) {
  const dispatch = useAppDispatch();
  // Added to the padding of 24 so that the last row stays clear of the system's bottom edge: an
  // inset of 34 gives 58.
  const { bottom } = useSafeAreaInsets();
  // Disables the button and shows the loader over the screen while a request runs.
  const isFetching = useAppSelector((state) => state.auth.isFetching);
  const [code, setCode] = useState('');
  const [isWrong, setIsWrong] = useState(false);

  // The first function does the sending, the second deals with a refusal. Both the button and the
  // keyboard's submit key go through `submit`.
  const { submit, field, tell, message } = useAccountForm(
    () => {
      // Four digits can't be right, so they are marked as wrong without a request. `type` keeps
      // the code from growing beyond `LENGTH`.
      if (code.length < LENGTH) setIsWrong(true);
      else dispatch(props.verify(code));
      return undefined;
    },
    (refusal) => {
      // A refusal counts as a wrong code if it names the `token` field or `isWrongSecret`
      // recognises it. Other refusals leave the field unmarked.
      if (refusal.fields.includes('token') || isWrongSecret(refusal)) setIsWrong(true);
      // Asked in both cases, so a message can appear along with the mark.
      return props.explain?.(refusal);
    },
  );

  const type = (text: string) => {
    // Digits are converted first, since the test below knows only 0 to 9: "۱۲۳۴۵ " becomes
    // "12345".
    const typed = toLatinDigits(text).trim();
    // Empty text passes, so the field can be cleared. Longer input is cut: "1234567" leaves
    // "12345".
    if (/^[0-9]*$/.test(typed)) setCode(typed.slice(0, LENGTH));
    else setIsWrong(true);
  };

  return (
    <KeyboardRoom style={styles.screen}>
      <StatusBarLook content="dark" />
      {props.bar}
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: 24 + bottom }]}>
        <HeaderBlock
          picture={ImageCatalogue.signUpSecondStepBg}
          isUnderBar={props.isUnderBar}
          foot={
            <View style={styles.receiver}>
              <Touchable role="link" hitSlop={10} onPress={props.onChange}>
                <PersianTextRegularComponent style={styles.link}>{`(${props.changeText})`}</PersianTextRegularComponent>
              </Touchable>
              <PersianTextRegularComponent style={styles.text}>{props.sentTo}</PersianTextRegularComponent>
            </View>
          }
        >
          <Image source={ImageCatalogue.yellowVerificationWithLines} style={styles.picture} />
          <PersianTextRegularComponent style={styles.instruction}>{props.instruction}</PersianTextRegularComponent>
        </HeaderBlock>
        <PersianTextRegularComponent
          role={isWrong ? 'alert' : undefined}
          aria-hidden={!isWrong}
          style={[styles.wrong, !isWrong && styles.hidden]}
        >
          {props.wrongText ?? VerificationDictionary.invalid_token}
        </PersianTextRegularComponent>
        <TextBox
          ref={field}
          aria-label={props.instruction}
          aria-invalid={isWrong}
          value={code}
          onChangeText={type}
          onSubmitEditing={submit}
          autoFocus
          blurOnSubmit={false}
          keyboardType="numeric"
          autoComplete="one-time-code"
          placeholder="# # # # #"
          placeholderTextColor={colors.gray}
          containerStyle={styles.field}
          style={[styles.code, isWrong && styles.wrongCode]}
        />
        <LargeButtonComponent disabled={isFetching} onPress={submit}>
          {props.buttonText}
        </LargeButtonComponent>
        <ResendRow
          resend={props.resend}
          onSent={(isOpening) => {
            // Pressing the resend button may have taken the focus from the field.
            field.current?.focus();
            // `isOpening` is true for the code that was sent just before the screen opened. That
            // one is announced only if the caller wants it, later ones always.
            if (!isOpening || props.opensWithNotice) tell(VerificationDictionary.code_resent);
          }}
        />
      </ScrollView>
      <FullScreenLoaderComponent isVisible={isFetching} />
      {message}
    </KeyboardRoom>
  );
}

/**
 * `hidden` only makes the wrong-code text transparent. It keeps its place, so the field doesn't
 * jump when the text appears, which is why the text also needs `aria-hidden` until then.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { gap: 15 },
  picture: { width: 150, height: 110 },
  instruction: { marginTop: 12, fontSize: 13, textAlign: 'center', color: colors.dark },
  receiver: { marginTop: 8, marginBottom: 10, flexDirection: 'row-reverse', justifyContent: 'center', gap: 6 },
  text: { fontSize: 13, color: colors.dark },
  link: { fontSize: 13, color: colors.blue },
  wrong: { fontSize: 13, textAlign: 'center', color: '#EE4957' },
  hidden: { opacity: 0 },
  field: { width: 293, alignSelf: 'center' },
  code: {
    height: 44,
    paddingVertical: 0,
    borderWidth: 1,
    borderColor: colors.lightGray,
    borderRadius: 30,
    fontSize: 20,
    letterSpacing: 6,
    textAlign: 'center',
    color: colors.dark,
  },
  wrongCode: { borderColor: '#EE4957' },
});
