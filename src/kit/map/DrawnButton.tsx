import { StyleSheet, View } from 'react-native';
import { strings } from '../../reference/exploreTexts';
import { Button } from '../buttons/Button';
import { Icon } from '../pictures/icons';
import { Text } from '../text/SizedText';
import { colors } from '../theme/colors';

interface DrawnButtonProps {
  isDrawMode: boolean;
  /** In draw mode, a label beside it says what to do. */
  hasHint: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** Floats in the lower left corner of a map, and switches drawing on and off. */
export function DrawnButton({ isDrawMode, hasHint, disabled, onPress }: DrawnButtonProps) {
  return (
    <>
      <Button.FAB
        aria-label={isDrawMode ? 'پایان رسم محدوده' : 'رسم محدوده'}
        left={15}
        bottom={15}
        activeOpacity={0.9}
        disabled={disabled}
        onPress={onPress}
      >
        {isDrawMode ? <Icon.SmallFAB name="cancel" /> : <Icon.FAB name="draw" />}
      </Button.FAB>
      {isDrawMode && hasHint && (
        <View pointerEvents="none" style={styles.tooltip}>
          <Text.Normal color={colors.white}>{strings.draw_your_polygon}</Text.Normal>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  tooltip: {
    position: 'absolute',
    left: 80,
    bottom: 24,
    height: 32,
    borderRadius: 16,
    paddingHorizontal: 15,
    justifyContent: 'center',
    backgroundColor: colors.blue,
  },
});
