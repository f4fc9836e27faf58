import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import type { ReportKind } from '../../reference/reportReasons';
import { SignInQuestion } from '../dialogs/signIn/SignInQuestion';
import { PersianTextMediumComponent } from '../text/PersianText';
import { colors } from '../theme/colors';
import { CALL_BAR_ROOM } from './ContactButtons';
import { Touchable } from './Touchable';

interface ErrorReportProps {
  /** The kind of record that is reported. It is the one on show. */
  reportType: ReportKind;
  text: string;
  /** Asks a guest to sign in first. */
  signInText: string;
  /** Leaves room for the call bar below it. */
  hasCallBar?: boolean;
}

/** The bar at the foot of a page that opens the report screen. */
export function ErrorReportComponent({ reportType, text, signInText, hasCallBar = true }: ErrorReportProps) {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector((state) => state.auth.user !== null);
  const [isAsking, setIsAsking] = useState(false);
  return (
    <>
      <Touchable
        style={[styles.button, hasCallBar && styles.raised]}
        onPress={() => (isLoggedIn ? dispatch(createNavigate('ReportProblem', { reportType })) : setIsAsking(true))}
      >
        <PersianTextMediumComponent style={styles.text}>{text}</PersianTextMediumComponent>
      </Touchable>
      <SignInQuestion isVisible={isAsking} text={signInText} onHide={() => setIsAsking(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 43,
    marginTop: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  raised: { marginBottom: CALL_BAR_ROOM },
  text: { fontSize: 12, color: colors.red },
});
