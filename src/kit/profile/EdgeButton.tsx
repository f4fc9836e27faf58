/*
 * Draws a small button that lies over the bottom of its parent without taking up room there.
 * `place` picks the position, and the text, the children and the count follow each other from
 * right to left. An empty text adds neither a label nor the wide shape, but a count of 0 is shown.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable, type TouchableProps } from '../buttons/Touchable';
import { PersianTextMediumComponent } from '../text/PersianText';
import { colors } from '../theme/colors';
import { shadow } from '../theme/shadow';

/**
 * A caller's `hitSlop` or `activeOpacity` has no effect, as both are set after the other props.
 */
interface EdgeButtonProps extends Omit<TouchableProps, 'style'> {
  /** In the middle of the edge, or in its left corner. */
  place?: 'middle' | 'corner';
  /**
   * Also the key of the background in `colors`.
   */
  color: 'red' | 'blue' | 'white';
  text?: string;
  /** At the left of the text. */
  children?: ReactNode;
  /** At the left of it all. */
  count?: number;
  isRound?: boolean;
}

/** A button on the lower edge of a profile's header. */
export function EdgeButton({ place = 'middle', color, text, count, isRound, children, ...rest }: EdgeButtonProps) {
  const label = [styles.text, { color: color === 'white' ? colors.dark : colors.white }];
  return (
    <View style={[styles.place, styles[place]]}>
      <Touchable
        {...rest}
        hitSlop={4}
        activeOpacity={0.8}
        style={[styles.button, { backgroundColor: colors[color] }, !!text && styles.wide, isRound && styles.round]}
      >
        {!!text && <PersianTextMediumComponent style={label}>{text}</PersianTextMediumComponent>}
        {children}
        {count !== undefined && <PersianTextMediumComponent style={label}>{count}</PersianTextMediumComponent>}
      </Touchable>
    </View>
  );
}

/**
 * The radius of 21 is half the 42 of `round`, which makes that one a full disc.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute' },
  middle: { bottom: 0, alignSelf: 'center' },
  corner: { bottom: 8, left: '6%' },
  button: {
    height: 36,
    paddingHorizontal: 12,
    borderRadius: 21,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    ...shadow('0 2px 6px #0000002e'),
  },
  wide: { minWidth: 130, paddingHorizontal: 18 },
  round: { width: 42, height: 42, paddingHorizontal: 0 },
  text: { fontSize: 13 },
});
