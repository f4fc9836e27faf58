import { StyleSheet } from 'react-native';
import { useAppSelector } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { Icon } from '../../kit/pictures/icons';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { routes } from '../../reference/explorePaths';
import { strings } from '../../reference/exploreTexts';
import { maxZoomLevel } from '../../reference/geometry';
import { useTabHistory } from '../history';

/** Says in which neighbourhood the middle of the map lies, and opens the search for another place. */
export function RegionButtonComponent() {
  const { push } = useTabHistory();
  const name = useAppSelector(({ r }) =>
    r.map.center_location.zoom < maxZoomLevel
      ? strings.chooseRegion
      : r.advertisement.regions.find(({ has_children }) => !has_children)?.name,
  );
  return (
    <Touchable
      aria-label={name && name !== strings.chooseRegion ? `${strings.chooseRegion}، ${name}` : strings.chooseRegion}
      hitSlop={8}
      onPress={() => push(routes.main_tabs.explore.search_city_and_region._)}
      style={styles.pill}
    >
      <Icon.Normal name="arrow-down" color={colors.white} />
      <Text.Small fontWeight="bold" numberOfLines={1} color={colors.white} style={styles.name}>
        {name}
      </Text.Small>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 28,
    maxWidth: 150,
    borderRadius: 14,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.purple,
  },
  name: { flexShrink: 1 },
});
