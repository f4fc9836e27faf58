/*
 * Shows the filter page on top of a private store, which is filled from the stored filters when
 * the page opens. The inner Provider makes the fields read and change that copy, and the clear
 * button resets the copy as well. The app's own store changes only through `confirm`, which writes
 * the copy back, and through the navigation that closes the page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useRoute } from '../../core/navigation/screen';
import { useAppStore } from '../../core/store/store';
import { ApplyFilters } from '../../explore/filters/ApplyFilters';
import { createResetFiltersActions } from '../../explore/filters/actions';
import { NavBar } from '../../explore/filters/NavBar';
import { FieldTable } from '../../kit/fieldTable/FieldTable';
import { colors } from '../../kit/theme/colors';
import { KeyboardRoom } from '../../platform/shell/keyboard';
import { InterfaceDictionary } from '../../reference/dictionary';
import { fields } from './fields';
import { confirmFilters, createWorkingCopy, wholeCopy } from './workingCopy';

/** What the first-generation search looks for. Nothing changes until the button at the foot is pressed. */
export default function FiltersComponent() {
  const { dispatch, getState } = useAppStore();
  const { key } = useRoute();
  const { top, bottom } = useSafeAreaInsets();
  // The initializer runs on the first render only. Creating the copy on each render would throw
  // away the choices made so far.
  const [copy] = useState(() => createWorkingCopy(getState().advertisement.view.filters));
  const close = () => dispatch(createNavigationGoBack(key));
  // Reads the copy at the moment of the press, so the page need not subscribe to it.
  const confirm = () => {
    dispatch(confirmFilters(copy.getState()));
    close();
  };
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <KeyboardRoom style={styles.page}>
        <NavBar
          title={InterfaceDictionary.filters.fa}
          onClear={() => copy.dispatch(createResetFiltersActions())}
          onClose={close}
        />
        <Provider store={copy}>
          <FieldTable look="stack" fields={fields} select={wholeCopy} />
        </Provider>
        <ApplyFilters onPress={confirm} />
      </KeyboardRoom>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
