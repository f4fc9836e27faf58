import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { createNavigate, createNavigateToTab } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import type { ReportKind } from '../../reference/reportReasons';
import { ConfirmModalComponent } from '../dialogs/ConfirmModalComponent';
import { PersianTextMediumComponent } from '../text/PersianText';
import { colors } from '../theme/colors';
import { Touchable } from './Touchable';

interface ErrorReportProps {
  /** What is reported: the record of this kind that is on show. */
  reportType: ReportKind;
  text: string;
  /** Asks a guest to sign in first. */
  signInText: string;
}

/** The bar at the foot of a page that leads to the report screen. */
export function ErrorReportComponent({ reportType, text, signInText }: ErrorReportProps) {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector((state) => state.auth.user !== null);
  const [isAsking, setIsAsking] = useState(false);
  return (
    <>
      <Touchable
        style={styles.button}
        onPress={() => (isLoggedIn ? dispatch(createNavigate('ReportProblem', { reportType })) : setIsAsking(true))}
      >
        <PersianTextMediumComponent style={styles.text}>{text}</PersianTextMediumComponent>
      </Touchable>
      <ConfirmModalComponent
        isVisible={isAsking}
        text={signInText}
        yesText="ورود یا ثبت نام"
        noText="انصراف"
        onPressYes={() => dispatch(createNavigateToTab('Profile'))}
        onHide={() => setIsAsking(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 43,
    marginTop: 15,
    marginBottom: 50,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  text: { fontSize: 12, color: colors.red },
});
