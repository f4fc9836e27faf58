/*
 * Draws the bar at the top of a page: a title between a button that clears and one that closes. It
 * holds no state and leaves the effect of both presses to the page that passes the callbacks.
 */
import { StyleSheet } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Touchable } from '../../kit/buttons/Touchable';
import { Container } from '../../kit/layout/Container';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { strings } from '../../reference/exploreTexts';

interface NavBarProps {
  title: string;
  onClear: () => void;
  onClose: () => void;
}

export function NavBar({ title, onClear, onClose }: NavBarProps) {
  return (
    <Container.Nav>
      <Touchable onPress={onClear} hitSlop={10} style={styles.clear}>
        <Text.Small color={colors.blue}>{strings.clear}</Text.Small>
      </Touchable>
      <Text.Normal role="heading" fontWeight="bold">
        {title}
      </Text.Normal>
      <Button.IconButton onPress={onClose} style={styles.close} />
    </Container.Nav>
  );
}

/**
 * Both buttons are out of the flow, so their widths do not push the title aside.
 */
const styles = StyleSheet.create({
  clear: { position: 'absolute', left: 15 },
  close: { position: 'absolute', right: 15 },
});
