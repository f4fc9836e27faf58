/*
 * A round phone icon to press; as it has no text, `label` names it for screen readers.
 */
import { Touchable } from '../../../kit/buttons/Touchable';
import { RoundIcon } from './RoundIcon';

export const CallButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touchable aria-label={label} onPress={onPress}>
    <RoundIcon name="phone" />
  </Touchable>
);
