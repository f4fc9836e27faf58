import { colors } from '../../theme/colors';
import { ChoiceBox } from './ChoiceBox';

interface MultiOptionProps<Id> {
  title: string;
  data: { id: Id; fa: string }[];
  isVisible: boolean;
  selectedSortingType?: Id;
  onChangeSortingType?: (id: Id) => void;
  /** Asks the parent to clear `isVisible`: the dialog is shown exactly while that is true. */
  onClose?: () => void;
}

/** Chooses one of a few options on the explore screens. The tick is always at the parent's choice. */
export function MultiOption<Id extends number | string>({
  title,
  data,
  isVisible,
  selectedSortingType,
  onChangeSortingType,
  onClose,
}: MultiOptionProps<Id>) {
  return (
    <ChoiceBox
      title={title}
      width={240}
      choices={data.map(({ id, fa }) => ({ id, label: fa }))}
      selectedId={selectedSortingType}
      onChoose={(id) => onChangeSortingType?.(id)}
      isOpen={isVisible}
      onClose={() => onClose?.()}
      shade={colors.transparentBlack}
    />
  );
}
