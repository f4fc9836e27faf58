/*
 * Shows the options of a selection field as chips in a modal layer, with a header that depends on
 * the look. It holds neither the choice nor the open state: presses go straight to the handler of
 * the choice, and each way of closing calls onClose. The parent then has to pass isOpen as false.
 */
import { StyleSheet } from 'react-native';
import { Button } from '../../buttons/Button';
import { DialogHeader } from '../../dialogs/DialogHeader';
import { ModalLayer } from '../../dialogs/ModalLayer';
import { ScrollView } from '../../lists/ScrollView';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../text/PersianText';
import { colors } from '../../theme/colors';
import { useScreen } from '../../theme/screen';
import type { Look } from '../frame';
import { ChipGrid } from './ChipGrid';
import type { Choice } from './choice';

interface SelectionDialogProps extends Choice {
  look: Look;
  title: string;
  columns: number;
  isOpen: boolean;
  /**
   * Shared by the layer, the explore header and the confirm button. The last one stores nothing,
   * since each press was already reported.
   */
  onClose: () => void;
}

/** All options of a selection field. Each press is reported at once; closing the dialog changes nothing. */
export function SelectionDialog({ look, title, columns, isOpen, onClose, ...choice }: SelectionDialogProps) {
  // Sizes follow the screen. At a width of 390 the box is 360 wide; in the stack look the chips
  // share 390 - 110 = 280, or 140 each in 2 columns, and the grid adds 16 for the gap, 296 in all.
  // The explore look gives 290 and 306, which still fit in the box.
  const { width } = useScreen();
  // Besides the header this decides the fade, the tint of the status bar and the width of the
  // chips.
  const isStackLook = look === 'stack';
  return (
    <ModalLayer
      isOpen={isOpen}
      onClose={onClose}
      label={title}
      shade="#00000099"
      fadesIn={isStackLook}
      tintsStatusBar={isStackLook}
      boxStyle={{ width: width - 30 }}
    >
      {isStackLook ? (
        <PersianTextMediumComponent style={styles.title}>{title}</PersianTextMediumComponent>
      ) : (
        <DialogHeader title={title} onClose={onClose} />
      )}
      <ScrollView contentContainerStyle={styles.options}>
        <ChipGrid
          {...choice}
          label={title}
          columns={columns}
          width={width - (isStackLook ? 110 : 100)}
          gaps={16}
          hasIcons
        />
      </ScrollView>
      <Button.StoreAndContinue onPress={onClose}>
        <PersianTextRegularComponent style={styles.confirm}>تایید</PersianTextRegularComponent>
      </Button.StoreAndContinue>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 20, paddingVertical: 14, fontSize: 14, textAlign: 'center', color: colors.dark },
  options: { paddingTop: 4, paddingBottom: 20 },
  confirm: { fontSize: 14, color: colors.white },
});
