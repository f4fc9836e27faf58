/*
 * Lays out a sign-up or sign-in form as one scrolling column, with the header picture first and
 * the given fields after it. The closing bar stays outside the scroll view and floats over it,
 * which is why the header is told to keep its children below the bar. While an account call runs,
 * a loader is shown over the whole screen.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '../../core/store/store';
import { ScrollView } from '../../kit/lists/ScrollView';
import { FullScreenLoaderComponent } from '../../kit/loading/Indicator';
import { ImageCatalogue } from '../../kit/pictures/images';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { KeyboardRoom } from '../../platform/shell/keyboard';
import { StatusBarLook } from '../../platform/shell/statusBar';
import { CloseTopBarComponent } from './CloseTopBarComponent';
import { HeaderBlock } from './HeaderBlock';
import { LoginDictionary } from './texts';

/** The layout of the sign-up and sign-in forms: a bar to close them, the city with the logo, and the fields. */
export function EntryScreen({ title, children }: { title: string; children: ReactNode }) {
  // Added to the 24 points of padding at the end, so the last field can scroll clear of the
  // system's bottom edge: an inset of 34 gives 58.
  const { bottom } = useSafeAreaInsets();
  const isFetching = useAppSelector((state) => state.auth.isFetching);
  return (
    <KeyboardRoom style={styles.screen}>
      <StatusBarLook content="light" />
      <CloseTopBarComponent childTextHeader={title} iconColor={colors.white} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: 24 + bottom }]}>
        <HeaderBlock picture={ImageCatalogue.registrationCurveCityBg} isUnderBar>
          <Image source={ImageCatalogue.loginWhiteLogo} style={styles.logo} />
          <PersianTextRegularComponent style={styles.slogan}>
            {LoginDictionary.live_ur_dreams}
          </PersianTextRegularComponent>
          <View style={styles.below} />
        </HeaderBlock>
        {children}
      </ScrollView>
      <FullScreenLoaderComponent isVisible={isFetching} />
    </KeyboardRoom>
  );
}

/**
 * `below` and the spacer above the children in `HeaderBlock` both grow, which centres the logo and
 * slogan. Of 200 spare points each gets 100, unless the bar needs more above.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { gap: 15 },
  logo: { width: 187, height: 64 },
  slogan: { marginTop: 12, fontSize: 14, color: colors.white },
  below: { flexGrow: 1 },
});
