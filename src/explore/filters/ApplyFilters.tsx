import { StyleSheet } from 'react-native';
import { useAppDispatch } from '../../core/store/store';
import { Button } from '../../kit/buttons/Button';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { strings } from '../../reference/exploreTexts';
import { useTabHistory } from '../history';
import { applyFilters } from './apply';

export function ApplyFilters() {
  const dispatch = useAppDispatch();
  const { goBack } = useTabHistory();
  const apply = () => {
    // The page that comes back asks at once, so it must find the new filters.
    dispatch(applyFilters());
    goBack();
  };
  return (
    <Button.StoreAndContinue onPress={apply} style={styles.bar}>
      <Text.Normal color={colors.white}>{strings.apply_filters}</Text.Normal>
    </Button.StoreAndContinue>
  );
}

const styles = StyleSheet.create({ bar: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 } });
