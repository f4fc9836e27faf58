/*
 * Draws a ring that holds a picture, an icon or nothing, with a caption below it. The ring fades
 * only when both the picture and the icon are missing, so an empty badge still keeps its place in
 * a row. The two checks are independent: if both are given, both are drawn.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { IconComponent, type IconName } from '../pictures/icons';
import { PersianTextRegularComponent } from '../text/PersianText';
import { colors } from '../theme/colors';

export interface ProfileBadgeProps {
  picture?: ImageSourcePropType;
  icon?: IconName;
  /**
   * May be empty. The caption's minimum height of 18 equals its line height, so the badge is as
   * tall as one with a single line of text.
   */
  caption: string;
}

/** A badge beside the picture of a profile, or an empty ring if they have none. */
export const ProfileBadge = ({ picture, icon, caption }: ProfileBadgeProps) => (
  <View style={styles.badge}>
    <View style={[styles.ring, !picture && !icon && styles.faint]}>
      {picture ? <Image source={picture} resizeMode="contain" style={styles.picture} /> : null}
      {icon ? <IconComponent name={icon} size={18} color={colors.white} /> : null}
    </View>
    <PersianTextRegularComponent style={styles.caption}>{caption}</PersianTextRegularComponent>
  </View>
);

const styles = StyleSheet.create({
  badge: { flex: 1, marginTop: 24, alignItems: 'center', gap: 6 },
  ring: {
    width: 48,
    height: 48,
    borderRadius: 24,
    borderWidth: 1.5,
    borderColor: colors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  faint: { opacity: 0.2 },
  picture: { width: 28, height: 28 },
  caption: { minHeight: 18, fontSize: 11, lineHeight: 18, textAlign: 'center', color: colors.white },
});
