import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomActionButtonComponent } from '../buttons/BottomActionButtonComponent';
import { TwoTabBar } from '../layout/TwoTabBar';
import { SelectRegionFromList } from './SelectRegionFromList';
import { type Drawing, SelectRegionFromMap } from './SelectRegionFromMap';
import { getSubmitButton } from './selection';
import type { RegionActions, RegionPickerState } from './state';

interface RegionPickerProps {
  actions: RegionActions;
  state: RegionPickerState;
  /** More can be selected, but not confirmed. */
  maximumSelectableRegions: number;
  /** The placeholder of the list's search box. */
  placeHolder: string;
  /** Lets the user draw an area instead of choosing regions. */
  drawing?: Drawing;
  /** The confirmed regions are being saved. */
  isSaving?: boolean;
  onConfirm: () => void;
}

/** Neighbourhoods are chosen on a map or in a list. It fills a screen under its title bar. */
export function RegionPicker(props: RegionPickerProps) {
  const { actions, state, drawing } = props;
  const [tab, setTab] = useState<'SelectRegionFromMap' | 'SelectRegionFromList'>('SelectRegionFromMap');
  const { text, isEnable } = getSubmitButton(state.selectedRegions, props.maximumSelectableRegions, !!drawing?.area);
  return (
    <View style={styles.picker}>
      <TwoTabBar
        tabs={[
          { key: 'SelectRegionFromMap', label: 'انتخاب روی نقشه' },
          { key: 'SelectRegionFromList', label: 'جستجو در لیست', isDisabled: drawing?.isDrawMode },
        ]}
        active={tab}
        onChange={setTab}
      />
      {tab === 'SelectRegionFromMap' ? (
        <SelectRegionFromMap actions={actions} state={state} drawing={drawing} />
      ) : (
        <SelectRegionFromList actions={actions} state={state} placeHolder={props.placeHolder} />
      )}
      <BottomActionButtonComponent text={text} isEnable={isEnable && !props.isSaving} onPress={props.onConfirm} />
    </View>
  );
}

const styles = StyleSheet.create({ picker: { flex: 1 } });
