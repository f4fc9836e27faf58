/*
 * Lets the visitor choose which types of home are shown, in a dialog whose changes count only when
 * confirmed. Presses build up a local selection on top of the stored one. Confirming dispatches
 * that selection and closes the dialog, while closing in another way throws it away.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsOnTop } from '../../core/navigation/screen';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { DialogHeader } from '../../kit/dialogs/DialogHeader';
import { ModalLayer } from '../../kit/dialogs/ModalLayer';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { useScreen } from '../../kit/theme/screen';
import {
  createChangeAdvertisementsFilterModalVisibilityStatusAction,
  createChangeFilterAdvertisementTypeIdsAction,
} from '../actions';
import { useAr, useGeneration } from '../generation';
import { colorOfType, useTypeFilter } from '../surroundings';
import type { TypeKey } from '../types';

const TITLE = 'نوع آگهی';
/**
 * `keysOfType` turns such an entry into what the filter stores, and `colorOfType` gives its
 * colour.
 */
const types = [
  { id: 1, title: 'sale', label: 'فروش' },
  { id: 2, title: 'rent', label: 'اجاره' },
  { id: 4, title: 'construction_contribution', label: 'مشارکت' },
];

export function AdvertisementsFilterModalComponent() {
  const dispatch = useAppDispatch();
  const { width } = useScreen();
  const { keysOfType } = useGeneration();
  const isOnTop = useIsOnTop();
  const isVisible = useAr((ar) => ar.status.is_advertisements_filter_modal_visible);
  const stored = useTypeFilter();
  // Undefined means that nothing was pressed yet, so the stored filter shows through. An empty
  // list is a choice too, with every type switched off, and `??` keeps it.
  const [unconfirmed, setUnconfirmed] = useState<TypeKey[]>();
  const selection = unconfirmed ?? stored;

  // Clearing the local selection makes the dialog start from the stored filter when it opens
  // again.
  const close = () => {
    setUnconfirmed(undefined);
    dispatch(createChangeAdvertisementsFilterModalVisibilityStatusAction(false));
  };
  // `selection` is the value of this render, so it is complete even though `close` clears the
  // state.
  const confirm = () => {
    dispatch(createChangeFilterAdvertisementTypeIdsAction(selection));
    close();
  };

  return (
    <ModalLayer
      isOpen={isVisible && isOnTop}
      onClose={close}
      label={TITLE}
      shade="#00000099"
      boxStyle={{ width: (width * 2) / 3, borderRadius: 4 }}
    >
      <DialogHeader title={TITLE} onClose={close} />
      <View style={styles.types}>
        {types.map((type) => {
          const keys = keysOfType(type);
          // The keys of a type are added and removed together, so the first one speaks for all of
          // them.
          const isChosen = selection.includes(keys[0]);
          // Leaves out all keys of this type even when it isn't chosen, so adding them back can't
          // make duplicates. With sale chosen, a press on rent gives the keys of sale followed by
          // those of rent.
          const others = selection.filter((key) => !keys.includes(key));
          // A chosen type swaps its colours: white text on its own colour.
          const [ink, ground] = isChosen ? [colors.white, colorOfType(type)] : [colorOfType(type), colors.white];
          return (
            <Touchable
              key={type.id}
              role="checkbox"
              aria-checked={isChosen}
              hitSlop={4}
              style={[styles.type, { width: width / 2, borderColor: ink, backgroundColor: ground }]}
              onPress={() => setUnconfirmed(isChosen ? others : [...others, ...keys])}
            >
              <Text.Normal color={ink}>{type.label}</Text.Normal>
            </Touchable>
          );
        })}
      </View>
      <Touchable style={styles.confirm} onPress={confirm}>
        <Text.Normal color={colors.blue}>تایید</Text.Normal>
      </Touchable>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  types: { alignItems: 'center', gap: 10, paddingTop: 6, paddingBottom: 20 },
  type: { height: 40, borderWidth: 1, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  confirm: { height: 48, alignItems: 'center', justifyContent: 'center', borderTopWidth: 1, borderTopColor: '#EFF2FA' },
});
