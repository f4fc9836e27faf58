/*
 * Renders the touchable dashed box with a plus icon that both picture screens use to start adding
 * pictures. It holds no state: a press goes straight to the caller's `onPress`. The caller also
 * gives the size, as the box has none of its own.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '../../../kit/buttons/Touchable';
import { IconComponent } from '../../../kit/pictures/icons';
import { PersianTextMediumComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';

/** The dashed box that adds pictures. */
export function AddMoreImagesComponent({ style, onPress }: { style: StyleProp<ViewStyle>; onPress: () => void }) {
  return (
    <Touchable aria-label="افزودن عکس" onPress={onPress} style={[styles.box, style]}>
      <IconComponent name="plus" size={14} color={colors.blue} />
      <PersianTextMediumComponent style={styles.text}>افزودن عکس</PersianTextMediumComponent>
    </Touchable>
  );
}

/**
 * The caller's style is applied after `box`, so it wins: the empty page turns the dashed border
 * into a solid one this way.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row-reverse',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.blue,
    borderRadius: 6,
  },
  text: { fontSize: 13, color: colors.blue },
});
