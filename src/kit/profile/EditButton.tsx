import { IconComponent } from '../pictures/icons';
import { colors } from '../theme/colors';
import { EdgeButton } from './EdgeButton';

/** Shown to the owner of a profile. */
export const EditButton = ({ onPress }: { onPress: () => void }) => (
  <EdgeButton place="corner" color="blue" isRound aria-label="ویرایش" onPress={onPress}>
    <IconComponent name="pencil-edit" size={18} color={colors.white} />
  </EdgeButton>
);
