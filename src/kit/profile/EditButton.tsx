import { IconComponent } from '../pictures/icons';
import { colors } from '../theme/colors';
import { EdgeButton } from './EdgeButton';

/** For whom the profile belongs to. */
export const EditButton = ({ onPress }: { onPress: () => void }) => (
  <EdgeButton place="corner" color="blue" isRound aria-label="ویرایش" onPress={onPress}>
    <IconComponent name="pencil-edit" size={18} color={colors.white} />
  </EdgeButton>
);
