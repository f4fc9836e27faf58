import { StyleSheet } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Container } from '../../kit/layout/Container';
import { Text } from '../../kit/text/SizedText';
import { noShadow } from '../../kit/theme/shadow';

export function AgentAgencyTopBarComponent({ onClose }: { onClose: () => void }) {
  return (
    <Container.Nav style={styles.bar}>
      <Text.Normal role="heading" fontWeight="bold" numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
        مشاورین و آژانس های املاک این محدوده
      </Text.Normal>
      <Button.IconButton onPress={onClose} style={styles.close} />
    </Container.Nav>
  );
}

const styles = StyleSheet.create({
  // The tabs below it have the shadow of both.
  bar: noShadow,
  // Keeps the title clear of the cross, also in a large font.
  title: { flexShrink: 1, marginHorizontal: 26 },
  close: { position: 'absolute', right: 15 },
});
