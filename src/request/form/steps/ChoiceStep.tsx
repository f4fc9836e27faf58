/*
 * Shows a catalogue as buttons of which one can be chosen, with a button that leads on. It holds
 * no state: the caller passes the chosen ids in and stores what `onChange` reports, and the new
 * ids then enable the button.
 */
import { ButtonGroupComponent } from '../../../kit/fields/choice/ButtonGroupComponent';
import { ChoicePage } from '../../../kit/steps/ChoicePage';
import { StepScreen } from '../../../kit/steps/StepScreen';
import type { CatalogueEntry } from '../../../reference/catalogue';
import { RequestStepHeaderComponent } from './RequestStepHeaderComponent';

interface ChoiceStepProps {
  title: string;
  prompt: string;
  entries: readonly Pick<CatalogueEntry, 'id' | 'dictionary'>[];
  /** One, or none. */
  chosenIds: number[];
  /**
   * Gets the whole new choice, not a difference: choosing the row with id 7 gives [7], and
   * clearing the choice gives [], which disables the button again.
   */
  onChange: (ids: number[]) => void;
  onContinue: () => void;
}

/** A step that leads on once one row of a catalogue is chosen. */
export function ChoiceStep({ title, prompt, entries, chosenIds, onChange, onContinue }: ChoiceStepProps) {
  return (
    <StepScreen
      bar={<RequestStepHeaderComponent title={title} />}
      button={{ isEnable: chosenIds.length > 0, onPress: onContinue }}
    >
      <ChoicePage prompt={prompt}>
        <ButtonGroupComponent
          entries={entries}
          selectedEntryIds={chosenIds}
          filler
          onChange={(row) => onChange(row ? [row.id] : [])}
        />
      </ChoicePage>
    </StepScreen>
  );
}
