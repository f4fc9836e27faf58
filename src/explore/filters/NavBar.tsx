import { StyleSheet } from 'react-native';
import { setFilterSetAt, setShowRequestBadge } from '../../core/session/actions';
import { useAppDispatch } from '../../core/store/store';
import { Button } from '../../kit/buttons/Button';
import { Touchable } from '../../kit/buttons/Touchable';
import { Container } from '../../kit/layout/Container';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { strings } from '../../reference/exploreTexts';
import { useTabHistory } from '../history';
import { createResetFiltersActions } from './actions';

/** Closing keeps what was chosen for the next visit of the page; clearing changes nothing outside it but the badge. */
export function NavBar() {
  const dispatch = useAppDispatch();
  const { goBack } = useTabHistory();
  const clear = () => {
    dispatch(createResetFiltersActions());
    dispatch(setFilterSetAt(null));
    dispatch(setShowRequestBadge(false));
  };
  return (
    <Container.Nav>
      <Touchable onPress={clear} hitSlop={10} style={styles.clear}>
        <Text.Small color={colors.blue}>{strings.clear}</Text.Small>
      </Touchable>
      <Text.Normal role="heading" fontWeight="bold">
        {strings.filters}
      </Text.Normal>
      <Button.IconButton onPress={goBack} style={styles.close} />
    </Container.Nav>
  );
}

const styles = StyleSheet.create({
  clear: { position: 'absolute', left: 15 },
  close: { position: 'absolute', right: 15 },
});
