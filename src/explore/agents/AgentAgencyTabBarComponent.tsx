import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { Touchable } from '../../kit/buttons/Touchable';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { useScreen } from '../../kit/theme/screen';
import { routes } from '../../reference/explorePaths';
import { useTabHistory } from '../history';

const { agent, agency } = routes.main_tabs.explore.agent_agency_list;

const tabs = [
  { path: agent._, label: 'مشاورین املاک' },
  { path: agency._, label: 'آژانس ها' },
];

export function AgentAgencyTabBarComponent() {
  const { pathname, replace } = useTabHistory();
  const { width } = useScreen();
  const chosen = pathname === agency._ ? 1 : 0;
  const [place] = useState(() => new Animated.Value(chosen));
  useEffect(() => {
    Animated.timing(place, { toValue: chosen, duration: 300, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [place, chosen]);
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [0, width / 2] });

  return (
    <View role="tablist" style={styles.bar}>
      {tabs.map(({ path, label }, index) => (
        <Touchable
          key={path}
          role="tab"
          aria-selected={index === chosen}
          onPress={() => replace(path)}
          style={styles.tab}
        >
          <Text.Normal color={index === chosen ? colors.purple : colors.dark}>{label}</Text.Normal>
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
    boxShadow: `0 2.5px 3px ${colors.dark}33`,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  underline: { position: 'absolute', left: 0, bottom: 0, width: '50%', height: 3, backgroundColor: colors.purple },
});
