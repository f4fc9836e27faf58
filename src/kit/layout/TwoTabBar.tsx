/*
 * Shows two tabs and a line that slides under the one whose key equals `active`. The caller owns
 * the choice: a press only reports the tab's key through `onChange`, and the line moves once the
 * new `active` comes back as a prop. The animated value runs from 0 (left) to 1 (right) and is
 * turned into pixels at each render, so a changed screen width needs no new animation.
 */
import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { Text } from '../text/SizedText';
import { colors } from '../theme/colors';
import { useScreen } from '../theme/screen';
import { shadow } from '../theme/shadow';

interface Tab<Key> {
  key: Key;
  label: string;
  isDisabled?: boolean;
}

interface TwoTabBarProps<Key> {
  tabs: readonly [left: Tab<Key>, right: Tab<Key>];
  active: Key;
  onChange: (key: Key) => void;
  /** How long the underline takes from one tab to the other, in ms. */
  duration?: number;
}

/** Two tabs of equal width across the screen; a line slides under the active one. */
export function TwoTabBar<Key extends string>({ tabs, active, onChange, duration = 300 }: TwoTabBarProps<Key>) {
  const { width } = useScreen();
  // A key that matches neither tab counts as the left one.
  const chosen = active === tabs[1].key ? 1 : 0;
  // Created once, at the tab that is active first, so the line doesn't slide in when the bar
  // appears.
  const [place] = useState(() => new Animated.Value(chosen));
  useEffect(() => {
    // The native driver exists only on phones; in a browser the animation has to run in
    // JavaScript.
    Animated.timing(place, { toValue: chosen, duration, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [place, chosen, duration]);
  // On a screen 360 wide the line moves from 0 to 180, which is also its own width.
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [0, width / 2] });

  return (
    <View role="tablist" style={styles.bar}>
      {tabs.map(({ key, label, isDisabled }, index) => (
        <Touchable
          key={key}
          role="tab"
          aria-selected={index === chosen}
          disabled={isDisabled}
          onPress={() => onChange(key)}
          style={styles.tab}
        >
          <Text.Normal color={index === chosen ? colors.purple : isDisabled ? colors.lightGray : colors.dark}>
            {label}
          </Text.Normal>
        </Touchable>
      ))}
      <Animated.View style={[styles.underline, { transform: [{ translateX }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 44,
    flexDirection: 'row',
    zIndex: 10,
    backgroundColor: colors.white,
    ...shadow(`0 2.5px 3px ${colors.dark}33`),
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  underline: { position: 'absolute', left: 0, bottom: 0, width: '50%', height: 3, backgroundColor: colors.purple },
});
