/*
 * Draws the button that leads to the report form for an advertisement. A press looks at the
 * sign-in state from the store: a signed-in user goes straight to the report screen, a visitor
 * gets a dialog whose yes button leads to the Profile tab. Whether the dialog is open is local
 * state, so it is gone when the component unmounts.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { createNavigate, createNavigateToTab } from '../../../core/navigation';
import { useAppDispatch, useAppSelector } from '../../../core/store';
import { colors } from '../../../kit/colors';
import { ConfirmModalComponent } from '../../../kit/dialogs/ConfirmModalComponent';
import { Touchable } from '../../../kit/Touchable';
import { PersianTextMediumComponent } from '../../../kit/texts';

/** Leads to the report screen; visitors are asked to sign in first. */
export function ErrorReportComponent() {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector((state) => state.auth.user !== null);
  // A visitor's press sets this to true and the dialog's onHide sets it back; the yes button
  // itself just dispatches the move to the tab.
  const [isAsking, setIsAsking] = useState(false);
  return (
    <>
      <Touchable
        style={styles.button}
        onPress={() =>
          isLoggedIn ? dispatch(createNavigate('ReportProblem', { reportType: 'advertisement' })) : setIsAsking(true)
        }
      >
        <PersianTextMediumComponent style={styles.text}>گزارش اشکال آگهی</PersianTextMediumComponent>
      </Touchable>
      <ConfirmModalComponent
        isVisible={isAsking}
        text="جهت ثبت گزارش مشکل برای آگهی باید ثبت نام کرده یا به حساب کاربری خود وارد شوید."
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
