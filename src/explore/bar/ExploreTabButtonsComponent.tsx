import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Touchable } from '../../kit/buttons/Touchable';
import { Icon } from '../../kit/pictures/icons';
import { colors } from '../../kit/theme/colors';
import { routes } from '../../reference/explorePaths';
import { useTabHistory } from '../history';

const { map, list } = routes.main_tabs.explore;
const BUTTON = 48;

const tabs = [
  { path: list._, icon: 'listing', label: 'فهرست' },
  { path: map._, icon: 'pin', label: 'نقشه' },
] as const;

/** Changes between the list and the map, which are one visit for the way back. */
export function ExploreTabButtonsComponent() {
  const { pathname, replace } = useTabHistory();
  const fromRight = pathname === map._ ? 0 : BUTTON;
  const [start] = useState(fromRight);
  const underline = useRef(new Animated.Value(start)).current;
  useEffect(() => {
    Animated.timing(underline, { toValue: fromRight, duration: 500, useNativeDriver: false }).start();
  }, [underline, fromRight]);

  return (
    <View role="tablist" style={styles.tabs}>
      {tabs.map(({ path, icon, label }) => (
        <Touchable
          key={path}
          role="tab"
          aria-label={label}
          aria-selected={path === pathname}
          onPress={() => replace(path)}
          style={styles.tab}
        >
          <Icon.ExtraLarge name={icon} color={path === pathname ? colors.purple : colors.dark} />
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
