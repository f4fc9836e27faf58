/*
 * Offers the sort orders of a list in a `ChoiceBox` and keeps a selection of its own, so the tick
 * needn't wait for the parent. A touch outside doesn't close it.
 */
import type { Num } from '../../../reference/values';
import { useOwnValue } from '../../fields/useOwnValue';
import { useScreen } from '../../theme/screen';
import { ChoiceBox } from './ChoiceBox';

interface SortingModalProps {
  sortingTypes: { id: number; title: string }[];
  selectedSortingTypeId?: Num;
  isVisible: boolean;
  onChangeSortingType?: (id: number) => void;
  /** Asks the parent to clear `isVisible`: the dialog is shown exactly while that is true. */
  onClose?: () => void;
}

/** Chooses the order of a list. */
export function SortingModalComponent(props: SortingModalProps) {
  const { sortingTypes, selectedSortingTypeId = null, isVisible, onChangeSortingType, onClose } = props;
  // Having no selection is `null` here but `undefined` for `ChoiceBox`, hence the conversion
  // below.
  const [selectedId, select] = useOwnValue(props, selectedSortingTypeId, 'changed');
  const { width } = useScreen();
  return (
    <ChoiceBox
      title="مرتب سازی"
      width={(width * 2) / 3}
      choices={sortingTypes.map(({ id, title }) => ({ id, label: title }))}
      selectedId={selectedId ?? undefined}
      onChoose={(id) => {
        // Moves the tick at once; the parent is told afterwards.
        select(id);
        onChangeSortingType?.(id);
      }}
      isOpen={isVisible}
      onClose={() => onClose?.()}
      closesOutside={false}
      tintsStatusBar
    />
  );
}
