/*
 * Shows a list of actions as outlined buttons in a dialog. The parent's flag passes through
 * `useDialog`, whose `close` serves the cross, the layer and the choices alike, so `onHide` is
 * handed over on each of these ways.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { colors } from '../colors';
import { useScreen } from '../screen';
import { Touchable } from '../Touchable';
import { PersianTextRegularComponent } from '../texts';
import { DialogHeader } from './DialogHeader';
import { ModalLayer } from './ModalLayer';
import { useDialog } from './useDialog';

/**
 * `text` is also the React key, so two choices in one list must not share it.
 */
export interface ListChoice {
  text: string;
  color?: string;
  fontSize: number;
  onPress: () => void;
}

export interface ListChoiceModalProps {
  isVisible: boolean;
  title?: string;
  data: ListChoice[];
  /** After every way of closing. The parent clears its flag here. */
  onHide?: () => void;
}

/** A few things to do, each in its colour. It never shows at its own first drawing, only at a later one of its parent. */
export function ListChoiceModalComponent(props: ListChoiceModalProps) {
  const { isVisible, title = 'انتخاب کنید', data, onHide } = props;
  const { isOpen, close } = useDialog(props, isVisible);
  // On a screen 360 wide the box is 230 and a choice 130, which leaves 50 at either side.
  const { width } = useScreen();
  return (
    <ModalLayer
      isOpen={isOpen}
      onClose={() => close(onHide)}
      label={title}
      tintsStatusBar
      boxStyle={{ width: width - 130 }}
    >
      <DialogHeader title={title} onClose={() => close(onHide)} />
      <ScrollView contentContainerStyle={styles.list}>
        {data.map(({ text, color, fontSize, onPress }) => (
          <Touchable
            key={text}
            style={[styles.choice, { width: width - 230, borderColor: color }]}
            onPress={() => {
              // Closing comes first because `onPress` may re-render the parent at once, and that
              // render should meet a dialog already told to close.
              close(onHide);
              onPress();
            }}
          >
            <PersianTextRegularComponent style={{ color, fontSize }}>{text}</PersianTextRegularComponent>
          </Touchable>
        ))}
      </ScrollView>
    </ModalLayer>
  );
}

/**
 * A radius of 19, half the height, makes the ends round.
 */
const styles = StyleSheet.create({
  list: { alignItems: 'center', paddingBottom: 24 },
  choice: {
    height: 38,
    marginTop: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.dark,
    borderRadius: 19,
  },
});
