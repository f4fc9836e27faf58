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

/** What to search for. The search goes on with what it has until the button at the foot is pressed. */
export default function FiltersPage() {
  const dispatch = useAppDispatch();
  const { goBack } = useTabHistory();
  // Closing keeps what was chosen for the next visit of the page; clearing changes nothing outside it but the badge.
  const clear = () => {
    dispatch(createResetFiltersActions());
    dispatch(setFilterSetAt(null));
    dispatch(setShowRequestBadge(false));
  };
  const apply = () => {
    // The page that comes back asks at once, so it must find the new filters.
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
