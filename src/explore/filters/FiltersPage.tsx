import { StyleSheet } from 'react-native';
import type { StoreState } from '../../core/store/store';
import { FieldTable } from '../../kit/fieldTable/FieldTable';
import { colors } from '../../kit/theme/colors';
import { KeyboardRoom } from '../../platform/shell/keyboard';
import { ApplyFilters } from './ApplyFilters';
import { NavBar } from './NavBar';
import { sections } from './sections';

const temporaryFilters = ({ r }: StoreState) => r.advertisement.filters.temporary;

/** What to search for. The search goes on with what it has until the button at the foot is pressed. */
export default function FiltersPage() {
  return (
    <KeyboardRoom style={styles.page}>
      <NavBar />
      <FieldTable look="explore" fields={sections} select={temporaryFilters} />
      <ApplyFilters />
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
});
