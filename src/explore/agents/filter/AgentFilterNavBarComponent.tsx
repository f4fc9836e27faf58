import { StyleSheet } from 'react-native';
import { useAppDispatch } from '../../../core/store';
import { Button } from '../../../kit/Button';
import { Container } from '../../../kit/Container';
import { colors } from '../../../kit/colors';
import { Text } from '../../../kit/Text';
import { Touchable } from '../../../kit/Touchable';
import { useTabHistory } from '../../history';
import { createResetFiltersAction } from '../actions';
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
