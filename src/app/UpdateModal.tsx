/*
 * Draws the update notice from the version record in the store. One button opens the download
 * address. The other, present only for a minor update, dispatches an action that changes the
 * record; the gate reads the same record, so it decides again whether the notice or the navigator
 * is rendered. The component therefore has no state of its own and needs no callback to close.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, StatusBar, StyleSheet, View } from 'react-native';
import { AppConfig } from '../core/settings';
import { useAppDispatch, useAppSelector } from '../core/store/store';
import { Touchable } from '../kit/buttons/Touchable';
import { ImageCatalogue } from '../kit/pictures/images';
import { PersianTextMediumComponent } from '../kit/text/PersianText';
import { colors } from '../kit/theme/colors';
import { openLink } from '../platform/sharing/links';
import { buildNumber } from '../platform/shell/device';
import { createOnPressLaterAction, updateLevel } from './appVersion';

/** Shown instead of the app when the server has a newer stable build. Only a minor update can be postponed. */
export function UpdateModal() {
  const dispatch = useAppDispatch();
  // The record may be null by its type, so the address below is read with optional chaining.
  const version = useAppSelector((state) => state.app_gate.app_version);
  const update = async () => {
    // The result of openLink decides about the second attempt: if the download address couldn't be
    // opened, the web site is opened instead. The first call is awaited for this reason, as
    // otherwise both could open.
    if (!(await openLink(version?.download_address))) await openLink(AppConfig.web_site_url);
  };
  return (
    <LinearGradient colors={['#6B67FF', '#7B67FF']} style={styles.screen}>
      <StatusBar hidden />
      <View style={styles.shade}>
        <View style={styles.box}>
          <Image source={ImageCatalogue.newUpdate} />
          <PersianTextMediumComponent style={styles.text}>
            با توجه به تغییرات انجام شده در نسخه جدید، لازم است قبل از استفاده از اپلیکیشن نسبت به بروزرسانی آن اقدام
            نمائید.
          </PersianTextMediumComponent>
          <View style={styles.buttons}>
            <Touchable style={[styles.button, styles.update]} onPress={update}>
              <PersianTextMediumComponent style={styles.updateLabel}>به روز رسانی</PersianTextMediumComponent>
            </Touchable>
            {updateLevel(version, buildNumber()) === 'MINOR' && (
              <Touchable style={[styles.button, styles.later]} onPress={() => dispatch(createOnPressLaterAction())}>
                <PersianTextMediumComponent style={styles.laterLabel}>بعدا</PersianTextMediumComponent>
              </Touchable>
            )}
          </View>
        </View>
      </View>
    </LinearGradient>
  );
}

/**
 * Both buttons have flex 1 in a row that is as wide as the box. Together they get 144 of its 288
 * each, and the update button alone fills the whole row.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  shade: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, .3)' },
  box: {
    width: 288,
    alignItems: 'center',
    paddingTop: 24,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  text: { margin: 20, fontSize: 13, lineHeight: 24, textAlign: 'center', color: colors.dark },
  buttons: { flexDirection: 'row-reverse', height: 48, alignSelf: 'stretch' },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  update: { backgroundColor: colors.blue },
  updateLabel: { color: colors.white },
  later: { borderTopWidth: 1, borderTopColor: colors.lightGray },
  laterLabel: { color: colors.dark },
});
