import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { PillButton } from '../../kit/buttons/PillButton';
import { Loader } from '../../kit/loading/Loader';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { CardFrame } from '../card/CardFrame';
import { type Gradient, purple, purpleToBlue } from '../card/looks';

interface NoticeCardProps {
  gradient?: Gradient;
  /** Without a picture, a spinner is shown. */
  picture?: ImageSourcePropType;
  /** Under the picture. */
  text?: string;
  /** On the white half. */
  caption?: string;
  button?: { label: string; onPress: () => void };
}

/** A card that says why there is no content: it is loading, there is none, or the package hides it. */
export const NoticeCard = ({ gradient = purple.gradient, picture, text, caption, button }: NoticeCardProps) => (
  <CardFrame
    gradient={gradient}
    top={
      <View style={[styles.top, gradient === purpleToBlue && styles.rim]}>
        {picture ? (
          <Image source={picture} resizeMode="contain" style={styles.picture} />
        ) : (
          <Loader size="large" color={colors.white} />
        )}
        {!!text && (
          <PersianTextRegularComponent style={[styles.text, styles.white]}>{text}</PersianTextRegularComponent>
        )}
      </View>
    }
  >
    <View style={styles.bottom}>
      {!!caption && <PersianTextRegularComponent style={styles.text}>{caption}</PersianTextRegularComponent>}
      {button && <PillButton {...button} width={160} color={colors.blue} />}
    </View>
  </CardFrame>
);

const styles = StyleSheet.create({
  top: { flex: 1, padding: 14, alignItems: 'center', justifyContent: 'center', gap: 12 },
  // The cover behind the card has the same colours, so the card needs a border.
  rim: { borderWidth: 1.5, borderColor: colors.white, borderRadius: 8 },
  picture: { flexShrink: 1, width: 120, height: 100 },
  text: { fontSize: 12, lineHeight: 22, textAlign: 'center', color: colors.dark },
  white: { color: colors.white },
  bottom: { alignItems: 'center' },
});
