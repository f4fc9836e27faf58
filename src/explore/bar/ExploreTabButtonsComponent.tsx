/*
 * Draws the two tabs at the lower left of the bar, with a line that slides under the active one.
 * The caller holds the active view: a press reports the wanted view through `onChange`, and the
 * line moves when `active` comes back changed.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Touchable } from '../../kit/buttons/Touchable';
import { Icon } from '../../kit/pictures/icons';
import { colors } from '../../kit/theme/colors';

export type ResultsView = 'list' | 'map';

const BUTTON = 48;

const tabs = [
  { view: 'list', icon: 'listing', label: 'فهرست' },
  { view: 'map', icon: 'pin', label: 'نقشه' },
] as const;

interface TabButtonsProps {
  active: ResultsView;
  onChange: (view: ResultsView) => void;
}

/** Changes between the list and the map. */
export function ExploreTabButtonsComponent({ active, onChange }: TabButtonsProps) {
  // The line is placed from the right edge. The map is the last tab, so its offset is 0; the list
  // lies one button further left, at 48.
  const fromRight = active === 'map' ? 0 : BUTTON;
  // Keeps the offset of the first render, so the line starts under its tab instead of sliding
  // there.
  const [start] = useState(fromRight);
  const underline = useRef(new Animated.Value(start)).current;
  useEffect(() => {
    // `right` is a layout property, which the native driver can't animate.
    Animated.timing(underline, { toValue: fromRight, duration: 500, useNativeDriver: false }).start();
  }, [underline, fromRight]);

  return (
    <View role="tablist" style={styles.tabs}>
      {tabs.map(({ view, icon, label }) => (
        <Touchable
          key={view}
          role="tab"
          aria-label={label}
          aria-selected={view === active}
          onPress={() => onChange(view)}
          style={styles.tab}
        >
          <Icon.ExtraLarge name={icon} color={view === active ? colors.purple : colors.dark} />
        </Touchable>
      ))}
      <Animated.View style={[styles.underline, { right: underline }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { position: 'absolute', left: 0, bottom: 0, height: BUTTON, flexDirection: 'row' },
  tab: { width: BUTTON, height: BUTTON, alignItems: 'center', justifyContent: 'center' },
  underline: { position: 'absolute', bottom: 0, width: BUTTON, height: 2, backgroundColor: colors.purple },
});
