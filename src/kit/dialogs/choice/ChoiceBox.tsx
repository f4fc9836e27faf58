/*
 * Lists options as radio buttons inside a dialog and reports the pressed one. Both the selection
 * and the open state belong to the caller: a press calls `onChoose` and then `onClose`, and what
 * is drawn changes when new props arrive.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '../../buttons/Touchable';
import { ScrollView } from '../../lists/ScrollView';
import { IconComponent } from '../../pictures/icons';
import { PersianTextRegularComponent } from '../../text/PersianText';
import { colors } from '../../theme/colors';
import { DialogHeader } from '../DialogHeader';
import { ModalLayer, type ModalLayerProps } from '../ModalLayer';

/**
 * The name for screen readers and the box style are taken out of the layer's props because they
 * are derived from `title` and `width`.
 */
interface ChoiceBoxProps<Id> extends Omit<ModalLayerProps, 'children' | 'label' | 'boxStyle'> {
  title: string;
  width: number;
  /**
   * Ids serve as React keys and must be unique within the list.
   */
  choices: { id: Id; label: string }[];
  selectedId?: Id;
  onChoose: (id: Id) => void;
}

/** A dialog to choose one of a few options, such as the order of a list. The chosen one is blue and ticked. */
export function ChoiceBox<Id extends number | string>({
  title,
  width,
  choices,
  selectedId,
  onChoose,
  ...layer
}: ChoiceBoxProps<Id>) {
  return (
    <ModalLayer {...layer} label={title} boxStyle={{ width }}>
      <DialogHeader title={title} onClose={layer.onClose} />
      <ScrollView role="radiogroup">
        {choices.map(({ id, label }) => {
          // Strict comparison: the number 1 doesn't match the string "1", and an undefined
          // `selectedId` ticks nothing.
          const isSelected = id === selectedId;
          return (
            <Touchable
              key={id}
              role="radio"
              aria-checked={isSelected}
              style={styles.row}
              onPress={() => {
                // The choice is reported before the request to close, even if it was selected
                // already.
                onChoose(id);
                layer.onClose();
              }}
            >
              <PersianTextRegularComponent style={[styles.label, isSelected && styles.selected]}>
                {label}
              </PersianTextRegularComponent>
              {isSelected && <IconComponent name="tick" size={14} color={colors.blue} />}
            </Touchable>
          );
        })}
      </ScrollView>
    </ModalLayer>
  );
}

/**
 * The reversed row puts the label at the right and the tick at the left.
 */
const styles = StyleSheet.create({
  row: {
    height: 45,
    paddingHorizontal: 15,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGray,
  },
  label: { fontSize: 14, color: colors.dark },
  selected: { color: colors.blue },
});
