/*
 * Shows a date as text in a box and opens a calendar in a dialog when the box is pressed. Whether
 * the dialog is open is the only state here. The date belongs to the caller: a pick goes out
 * through `onChangeDate`, and the box changes once the caller passes a new `date`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '../../../kit/buttons/Touchable';
import { DialogHeader } from '../../../kit/dialogs/DialogHeader';
import { ModalLayer } from '../../../kit/dialogs/ModalLayer';
import { FieldFrame } from '../../../kit/fields/FieldFrame';
import { type StackFrameProps, stackFrame } from '../../../kit/fields/frame';
import { PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import { useScreen } from '../../../kit/theme/screen';
import { JalaliCalendar } from './JalaliCalendar';

interface DatePickerFieldProps extends StackFrameProps {
  /**
   * Left out, it counts as off.
   */
  switchValue?: boolean;
  /** Already written in the Jalali calendar. */
  date: string | null;
  /**
   * Serves as the text of the empty box, the start of its spoken label, and the title of the
   * dialog.
   */
  placeholder: string;
  /** After every pick; the calendar stays open. */
  onChangeDate: (day: Date) => void;
}

/** A box that shows a date and opens a calendar. */
export function DatePickerFieldComponent(props: DatePickerFieldProps) {
  // `props` is kept whole because `stackFrame` takes the frame's settings from it.
  const { switchValue = false, date, placeholder, onChangeDate } = props;
  const { width } = useScreen();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  // Null and an empty string both show the placeholder. The calendar marks the day whose
  // `toJalali` text equals `date`, so the same day written in another way would not be marked. The
  // dialog leaves 30 of the screen's width free: 360 gives a box of 330.
  return (
    <FieldFrame {...stackFrame(props)} isSwitchOn={switchValue}>
      <Touchable
        aria-label={date ? `${placeholder}: ${date}` : placeholder}
        onPress={() => setIsOpen(true)}
        style={styles.box}
      >
        <PersianTextRegularComponent style={[styles.text, !!date && styles.date]}>
          {date || placeholder}
        </PersianTextRegularComponent>
      </Touchable>
      <ModalLayer isOpen={isOpen} onClose={close} label={placeholder} tintsStatusBar boxStyle={{ width: width - 30 }}>
        <DialogHeader title={placeholder} onClose={close} />
        <JalaliCalendar chosen={date} onPick={onChangeDate} />
      </ModalLayer>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  box: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.lightGray,
    borderRadius: 22,
  },
  text: { fontSize: 13, color: colors.dark },
  date: { color: colors.black },
});
