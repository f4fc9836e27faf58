import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '../buttons/Touchable';
import { ConfirmModalComponent } from '../dialogs/ConfirmModalComponent';
import { IconComponent, type IconName } from '../pictures/icons';
import { PersianTextRegularComponent } from '../text/PersianText';
import { colors } from '../theme/colors';
import { shadow } from '../theme/shadow';

interface StepBarProps {
  title?: string;
  /** Without it there is no arrow. */
  onBack?: () => void;
  /** Without it there is no cross. */
  onClose?: () => void;
  /** Asked before `onClose` is called. */
  closeQuestion?: string;
  /** Transparent and over the screen's picture, instead of white and above the content. */
  isFloating?: boolean;
}

export const STEP_BAR_HEIGHT = 47;

/** The top bar of a step: back at the left, the title, close at the right. It leaves room for the status bar. */
export function StepBar(props: StepBarProps) {
  const { title, onBack, onClose, closeQuestion, isFloating } = props;
  const { top } = useSafeAreaInsets();
  const [isAsking, setIsAsking] = useState(false);

  const button = (name: IconName, label: string, onPress?: () => void) =>
    onPress ? (
      <Touchable aria-label={label} onPress={onPress} style={styles.button}>
        <IconComponent name={name} size={17} color={colors.dark} />
      </Touchable>
    ) : (
      <View style={styles.button} />
    );

  return (
    <View style={[styles.bar, isFloating ? styles.floating : styles.white, { paddingTop: top }]}>
      {button('arrow-left', 'بازگشت', onBack)}
      {!!title && (
        <PersianTextRegularComponent role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </PersianTextRegularComponent>
      )}
      {button('cancel', 'بستن', onClose && (closeQuestion ? () => setIsAsking(true) : onClose))}
      <ConfirmModalComponent
        isVisible={isAsking}
        text={closeQuestion}
        onPressYes={onClose}
        onHide={() => setIsAsking(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { zIndex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  white: { backgroundColor: colors.white, ...shadow(`0 1px 3px ${colors.dark}33`) },
  floating: { position: 'absolute', top: 0, left: 0, right: 0 },
  button: { width: 50, height: STEP_BAR_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, textAlign: 'center', fontSize: 14, color: colors.dark },
});
