/*
 * Offers two ways to register in a dialog whose open state belongs to the caller. Either choice
 * closes the dialog and then dispatches its action, while the close button only reports back
 * through onClose.
 */
import { StyleSheet, View } from 'react-native';
import { createNavigateToStoreAgencyAction } from '../../agency/requests';
import { openDraft } from '../../core/navigation/drafts';
import { useAppDispatch } from '../../core/store/store';
import { PillButton } from '../../kit/buttons/PillButton';
import { Touchable } from '../../kit/buttons/Touchable';
import { ModalLayer } from '../../kit/dialogs/ModalLayer';
import { IconComponent } from '../../kit/pictures/icons';
import { colors } from '../../kit/theme/colors';
import { useScreen } from '../../kit/theme/screen';
import { ProfileDictionary } from './dictionary';

/** Whether an estate professional registers as an agent or with an agency. */
export function RegisterChoice({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  const dispatch = useAppDispatch();
  const { width } = useScreen();
  // Returns a press handler. The action passed in is created on every render and dispatched only
  // on a press, so creating it must have no effect of its own. Closing comes first, so the dialog
  // is not left open on the page underneath when the user returns.
  const choose = (next: Parameters<typeof dispatch>[0]) => () => {
    onClose();
    dispatch(next);
  };
  return (
    <ModalLayer
      isOpen={isOpen}
      onClose={onClose}
      label={ProfileDictionary.register_agent}
      tintsStatusBar
      boxStyle={{ width: width - 100 }}
    >
      <Touchable aria-label="بستن" hitSlop={8} style={styles.close} onPress={onClose}>
        <IconComponent name="cancel" size={16} color={colors.dark} />
      </Touchable>
      <View style={styles.choices}>
        <PillButton
          label={ProfileDictionary.add_agent}
          width={180}
          color={colors.blue}
          onPress={choose(openDraft('CreateAgentForm'))}
        />
        <PillButton
          label={ProfileDictionary.add_agency}
          width={180}
          color={colors.green}
          onPress={choose(createNavigateToStoreAgencyAction())}
        />
      </View>
    </ModalLayer>
  );
}

/**
 * The buttons are 180 wide and the box is the screen less 100, so a screen of 360 leaves 260 for
 * them.
 */
const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', padding: 12 },
  choices: { alignItems: 'center', gap: 20, paddingTop: 8, paddingBottom: 40 },
});
