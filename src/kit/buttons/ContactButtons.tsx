import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconComponent } from '../pictures/icons';
import { colors } from '../theme/colors';
import { shadow } from '../theme/shadow';
import { Touchable } from './Touchable';

/** The height that a page leaves free for them at its end. */
export const CALL_BAR_ROOM = 50;

interface ContactButtonsProps {
  onCall: () => void;
  /** Without it the call button fills the bar. */
  onMessage?: () => void;
}

/** The buttons to write and to call, fixed at the foot of a page, over its content. */
export function ContactButtons({ onCall, onMessage }: ContactButtonsProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      {onMessage && (
        <Touchable aria-label="ارسال پیامک" style={styles.button} onPress={onMessage}>
          <IconComponent name="message" size={20} color={colors.dark} />
        </Touchable>
      )}
      <Touchable aria-label="تماس" style={[styles.button, styles.call]} onPress={onCall}>
        <IconComponent name="phone" size={20} color={colors.white} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    backgroundColor: colors.white,
    ...shadow('0 -2px 8px #2e34401f'),
  },
  button: { flex: 1, height: 43, alignItems: 'center', justifyContent: 'center' },
  call: { backgroundColor: colors.green },
});
