/*
 * Draws the closed state of a selection field: a title, a summary and a plus sign in one pressable
 * box. Its parent decides whether the title is raised, and an effect moves the title whenever that
 * changes. The position lives in an animated value, so the movement itself needs no renders.
 */
import { useEffect, useRef } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';
import { Touchable } from '../../buttons/Touchable';
import { IconComponent } from '../../pictures/icons';
import { PersianTextRegularComponent } from '../../text/PersianText';
import { colors } from '../../theme/colors';

interface SelectionBoxProps {
  title: string;
  /** The labels of what is chosen; empty while nothing is. */
  summary: string;
  isRaised: boolean;
  /** The title moves with an animation. */
  slides: boolean;
  onPress: () => void;
}

/** A box with what is chosen. The title is inside it, and moves to its upper border once something is chosen. */
export function SelectionBox({ title, summary, isRaised, slides, onPress }: SelectionBoxProps) {
  // Starts where the title belongs, so a field that mounts with a choice doesn't animate. The ref
  // keeps this one value over all renders.
  const rise = useRef(new Animated.Value(isRaised ? -HEIGHT / 2 : 0)).current;

  // Runs at mount too, where it moves the title to the place it already has.
  useEffect(() => {
    const move = Animated.timing(rise, {
      toValue: isRaised ? -HEIGHT / 2 : 0,
      duration: slides ? 100 : 0,
      // Linear movement. The native driver is left out on the web, which has none.
      easing: (time) => time,
      useNativeDriver: Platform.OS !== 'web',
    });
    move.start();
    // Stops a running movement before the next one starts or the box unmounts, so that two never
    // drive the same value.
    return () => move.stop();
  }, [isRaised, slides, rise]);

  return (
    <Touchable activeOpacity={1} onPress={onPress} style={[styles.box, isRaised && styles.raised]}>
      {!!title && (
        <Animated.View style={[styles.title, { transform: [{ translateY: rise }] }]}>
          <PersianTextRegularComponent numberOfLines={1} style={[styles.titleText, isRaised && styles.raisedText]}>
            {title}
          </PersianTextRegularComponent>
        </Animated.View>
      )}
      <PersianTextRegularComponent numberOfLines={1} style={styles.summary}>
        {summary}
      </PersianTextRegularComponent>
      <IconComponent name="plus" size={14} color={colors.dark} />
    </Touchable>
  );
}

const HEIGHT = 44;

/**
 * The title is positioned absolutely, so it takes no room from the summary. Raised, it moves up by
 * 44 / 2 = 22, which puts its centre on the upper border; its white background covers the line
 * there, and the margin of the raised box makes room above.
 */
const styles = StyleSheet.create({
  box: {
    height: HEIGHT,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 18,
    borderWidth: 1,
    borderColor: colors.lightGray,
    borderRadius: HEIGHT / 2,
    backgroundColor: colors.white,
  },
  raised: { marginTop: 6 },
  title: {
    position: 'absolute',
    right: 14,
    maxWidth: '85%',
    paddingHorizontal: 5,
    backgroundColor: colors.white,
  },
  titleText: { fontSize: 12, lineHeight: 20, color: colors.dark },
  raisedText: { fontSize: 11 },
  summary: { flex: 1, fontSize: 12, textAlign: 'right', color: colors.blue },
});
