import { StyleSheet } from 'react-native';
import { createResetFiltersAction } from '../../../agent/search/actions';
import { useAppDispatch } from '../../../core/store/store';
import { Button } from '../../../kit/buttons/Button';
import { Touchable } from '../../../kit/buttons/Touchable';
import { Container } from '../../../kit/layout/Container';
import { Text } from '../../../kit/text/SizedText';
import { colors } from '../../../kit/theme/colors';
import { useTabHistory } from '../../history';
import { sendAgentFilterRequest } from '../requests';

export function AgentFilterNavBarComponent() {
  const dispatch = useAppDispatch();
  const { goBack } = useTabHistory();
  const clear = () => {
    dispatch(createResetFiltersAction(false, false));
    dispatch(sendAgentFilterRequest());
    goBack();
  };
  return (
    <Container.Nav>
      <Button.IconButton iconName="arrow-left" aria-label="بازگشت" onPress={goBack} style={styles.back} />
      <Text.Normal role="heading" fontWeight="bold">
        فیلتر مشاورین
      </Text.Normal>
      <Touchable onPress={clear} hitSlop={10} style={styles.clear}>
        <Text.Small color={colors.blue}>پاک کردن</Text.Small>
      </Touchable>
    </Container.Nav>
  );
}

const styles = StyleSheet.create({
  back: { position: 'absolute', left: 15 },
  clear: { position: 'absolute', right: 15 },
});
