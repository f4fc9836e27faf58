import { Image, StyleSheet, View } from 'react-native';
import { useAppSelector } from '../../core/store/store';
import { FullScreenLoaderComponent } from '../../kit/loading/Indicator';
import { ImageCatalogue } from '../../kit/pictures/images';
import { colors } from '../../kit/theme/colors';
import { useScreen } from '../../kit/theme/screen';
import { StatusBarLook } from '../../platform/shell/statusBar';
import { ProfileMenuBarComponent } from '../profile/ProfileMenuBarComponent';
import { EntryButtons } from './EntryButtons';
import { LandingBackdrop } from './LandingBackdrop';
import { Slides } from './Slides';

/** The profile tab of a guest. */
export default function GuestLandingComponent() {
  const { height } = useScreen();
  const isFetching = useAppSelector((state) => state.auth.isFetching);
  return (
    <View style={styles.screen}>
      <StatusBarLook content="light" />
      <LandingBackdrop />
      <ProfileMenuBarComponent iconColor={colors.white} />
      <Image source={ImageCatalogue.loginWhiteLogo} style={[styles.logo, { marginBottom: height / 9 }]} />
      <Slides />
      <View style={styles.buttons}>
        <EntryButtons />
      </View>
      <FullScreenLoaderComponent isVisible={isFetching} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 187, height: 64, resizeMode: 'contain' },
  buttons: { marginTop: 55 },
});
