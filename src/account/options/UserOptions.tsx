/*
 * Builds the options menu from the user in the store. `entriesOf` supplies the plain entries in
 * two lists, so that the switch for an agent's visibility fits between them, and a press
 * dispatches what the entry carries. Signing out takes two steps: the row only opens a question,
 * and the answer in that dialog sends the request. Without a user only the public entries remain.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { AppConfig } from '../../core/settings';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { Button } from '../../kit/buttons/Button';
import { Touchable } from '../../kit/buttons/Touchable';
import { ConfirmModalComponent } from '../../kit/dialogs/ConfirmModalComponent';
import { ToggleSwitch } from '../../kit/fields/ToggleSwitch';
import { TitleBarComponent } from '../../kit/layout/TitleBarComponent';
import { ScrollView } from '../../kit/lists/ScrollView';
import { FullScreenLoaderComponent } from '../../kit/loading/Indicator';
import { IconComponent } from '../../kit/pictures/icons';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { buildNumber } from '../../platform/shell/device';
import { StatusBarLook } from '../../platform/shell/statusBar';
import { priceSeparator } from '../../rules/prices';
import { logoutRequest } from '../logout';
import { ControlRow } from './ControlRow';
import { UserOptionsDictionary as texts } from './dictionary';
import { entriesOf, type MenuEntry } from './entries';
import { increaseBalance, requestChangeAgentVisiblity } from './requests';

/**
 * Serves as both the text of the row and the label of the switch in it, which keeps the two the
 * same.
 */
const LISTED = 'نمایش پروفایل من در لیست مشاورین';

/** The settings of the profile tab. The entries depend on the kind of user. */
export default function UserOptions() {
  const dispatch = useAppDispatch();
  // Added to the version line's own 10, so an inset of 34 gives a padding of 44 and the text stays
  // clear of the screen's lower edge.
  const { bottom } = useSafeAreaInsets();
  // Null when nobody is signed in. The balance, the switch and the sign-out row are then left out.
  const user = useAppSelector((state) => state.auth.user);
  const isFetching = useAppSelector((state) => state.auth.isFetching);
  // Whether the sign-out question is open. The dialog's two texts are crossed on purpose:
  // `yesText` says "no" and `noText` says "yes", so `onPressNo` is the answer that signs out.
  // Changing the texts without the handler would sign out a user who chose to stay.
  const [isLeaving, setIsLeaving] = useState(false);
  const { agency, rest } = entriesOf(user);

  // The label is also the React key, so labels must differ within each of the two lists. `press`
  // may be an action or a thunk; `dispatch` takes both.
  const row = ({ label, color, press }: MenuEntry) => (
    <Button.MenuButton key={label} text={label} color={color} style={styles.entry} onPress={() => dispatch(press)} />
  );

  // `is_visible` is compared with true, so a missing value shows the switch as off. The no-break
  // space in the balance keeps the amount and its currency on one line.
  return (
    <View style={styles.screen}>
      <StatusBarLook content="dark" />
      <TitleBarComponent
        titleText={texts.options}
        iconName="cancel"
        onIconClicked={() => dispatch(createNavigationGoBack())}
      />
      <ScrollView contentContainerStyle={styles.entries}>
        {user && (
          <ControlRow label={`${texts.my_balance}: ${priceSeparator(user.balance)}\u00a0تومان`}>
            <Touchable style={styles.increase} onPress={() => dispatch(increaseBalance())}>
              <PersianTextRegularComponent style={styles.increaseLabel}>
                {texts.increase_balance}
              </PersianTextRegularComponent>
              <IconComponent name="plus" size={11} color={colors.blue} />
            </Touchable>
          </ControlRow>
        )}
        {agency.map(row)}
        {user?.agent && (
          <ControlRow label={LISTED}>
            <ToggleSwitch
              isActive={user.agent.is_visible === true}
              follow="differs"
              ignoresDoubleTap
              label={LISTED}
              onChange={(isVisible) => dispatch(requestChangeAgentVisiblity(isVisible))}
            />
          </ControlRow>
        )}
        {rest.map(row)}
        {user && (
          <Button.MenuButton
            text={texts.logout}
            color={colors.darkRed}
            style={styles.entry}
            onPress={() => setIsLeaving(true)}
          />
        )}
      </ScrollView>
      <PersianTextRegularComponent style={[styles.version, { paddingBottom: 10 + bottom }]}>
        {`نسخه ${AppConfig.app_version} (${buildNumber()})`}
      </PersianTextRegularComponent>
      {/* The first answer of this dialog is the one that doesn't sign out. */}
      <ConfirmModalComponent
        isVisible={isLeaving}
        text={texts.logout_confirm}
        yesText="خیر"
        noText="بله"
        onPressNo={() => dispatch(logoutRequest())}
        onHide={() => setIsLeaving(false)}
      />
      <FullScreenLoaderComponent isVisible={isFetching} />
    </View>
  );
}

/**
 * The padding of 20 in `entry` equals that of `ControlRow`, so plain entries and rows with a
 * control line up. In `increase` the radius is half the height, which rounds its ends fully.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  // The border of the first line covers that of the title bar.
  entries: { marginTop: -1, paddingBottom: 40 },
  entry: { paddingHorizontal: 20 },
  increase: {
    height: 32,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.blue,
    borderRadius: 16,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: 6,
  },
  increaseLabel: { fontSize: 12, color: colors.blue },
  version: {
    paddingTop: 10,
    fontSize: 11,
    textAlign: 'center',
    color: colors.dark,
    borderTopWidth: 1,
    borderTopColor: colors.lightGray,
  },
});
