import { StyleSheet } from 'react-native';
import { setFilterSetAt, setShowRequestBadge } from '../../core/session/actions';
import { useAppDispatch } from '../../core/store/store';
import { FieldTable } from '../../kit/fieldTable/FieldTable';
import { colors } from '../../kit/theme/colors';
import { KeyboardRoom } from '../../platform/shell/keyboard';
import { strings } from '../../reference/exploreTexts';
import { useTabHistory } from '../history';
import { ApplyFilters } from './ApplyFilters';
import { createResetFiltersActions } from './actions';
import { applyFilters, temporaryFilters } from './apply';
import { NavBar } from './NavBar';
import { sections } from './sections';

/** The conditions of the search. They are applied only by the button at the foot. */
export default function FiltersPage() {
  const dispatch = useAppDispatch();
  const { goBack } = useTabHistory();
  // Clearing resets the controls and the badge of the requests tab, but not the search. Closing keeps all choices.
  const clear = () => {
    dispatch(createResetFiltersActions());
    dispatch(setFilterSetAt(null));
    dispatch(setShowRequestBadge(false));
  };
  const apply = () => {
    // Before `goBack`, since the page that is shown again searches at once.
    dispatch(applyFilters());
    goBack();
  };
  return (
    <KeyboardRoom style={styles.page}>
      <NavBar title={strings.filters} onClear={clear} onClose={goBack} />
      <FieldTable look="explore" fields={sections} select={temporaryFilters} />
      <ApplyFilters onPress={apply} />
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
});
