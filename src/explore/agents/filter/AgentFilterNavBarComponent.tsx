/*
 * Draws the heading of the filter page between a back button and a text that clears the filters.
 * It holds no state and hands both presses to its callbacks.
 */
import { StyleSheet } from 'react-native';
import { Button } from '../../../kit/buttons/Button';
import { Touchable } from '../../../kit/buttons/Touchable';
import { Container } from '../../../kit/layout/Container';
import { Text } from '../../../kit/text/SizedText';
import { colors } from '../../../kit/theme/colors';

export interface NavBarProps {
  onBack: () => void;
  onClear: () => void;
}

export function AgentFilterNavBarComponent({ onBack, onClear }: NavBarProps) {
  return (
    <Container.Nav>
      <Button.IconButton iconName="arrow-left" aria-label="بازگشت" onPress={onBack} style={styles.back} />
      <Text.Normal role="heading" fontWeight="bold">
        فیلتر مشاورین
      </Text.Normal>
      <Touchable onPress={onClear} hitSlop={10} style={styles.clear}>
        <Text.Small color={colors.blue}>پاک کردن</Text.Small>
      </Touchable>
    </Container.Nav>
  );
}

/**
 * Both controls are placed absolutely, so their widths don't push the heading aside: back sits 15
 * from the left, clear 15 from the right.
 */
const styles = StyleSheet.create({
  back: { position: 'absolute', left: 15 },
  clear: { position: 'absolute', right: 15 },
});
