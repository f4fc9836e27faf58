import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { ImageCatalogue } from '../pictures/images';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../text/PersianText';
import { colors } from '../theme/colors';

/** How a wizard introduces itself. */
export interface Introduction {
  picture: ImageSourcePropType;
  title: string;
  text: string;
}

interface LandingHeadProps extends Introduction {
  height: number;
  /** Room for the bars over it. */
  paddingTop?: number;
}

/** The colour of the page under the head's white curve. */
export const LANDING_BACKGROUND = '#F4F6FA';

/** The head of a wizard's first pages: a picture and two texts on a white curve. */
export function LandingHead({ picture, title, text, height, paddingTop = 24 }: LandingHeadProps) {
  return (
    <View style={{ height }}>
      <Image aria-hidden source={ImageCatalogue.normalProfileCurveBg} resizeMode="stretch" style={styles.curve} />
      <View style={[styles.content, { paddingTop, paddingBottom: height / 8 }]}>
        <Image aria-hidden source={picture} resizeMode="contain" style={styles.picture} />
        <PersianTextMediumComponent style={styles.title}>{title}</PersianTextMediumComponent>
        <PersianTextRegularComponent style={styles.text}>{text}</PersianTextRegularComponent>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  curve: { position: 'absolute', width: '100%', height: '100%' },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 28 },
  picture: { flex: 1, width: '100%', maxHeight: 230, marginBottom: 8 },
  title: { fontSize: 14, textAlign: 'center', color: colors.dark },
  text: { fontSize: 12, lineHeight: 21, textAlign: 'center', writingDirection: 'rtl', color: colors.dark },
});
