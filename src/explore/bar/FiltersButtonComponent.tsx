import { StyleSheet } from 'react-native';
import { useAppSelector } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { Icon } from '../../kit/pictures/icons';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { routes } from '../../reference/explorePaths';
import { strings } from '../../reference/exploreTexts';
import { hasFilters } from '../filters/apply';
import { useTabHistory } from '../history';

/** Opens the filters page. It is blue while the search has conditions. */
export function FiltersButtonComponent() {
  const { push } = useTabHistory();
  const color = useAppSelector(hasFilters) ? colors.blue : colors.dark;
  return (
    <Touchable hitSlop={10} onPress={() => push(routes.main_tabs.explore.filters._)} style={styles.button}>
      <Icon.ExtraLarge name="filter" color={color} />
      <Text.Small fontWeight="bold" color={color}>
        {strings.filters}
      </Text.Small>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', right: 15, height: 48, flexDirection: 'row-reverse', alignItems: 'center' },
});
