import { ScrollView, StyleSheet } from 'react-native';
import { colors } from '../../kit/theme/colors';
import { KeyboardRoom } from '../../platform/shell/keyboard';
import { ApplyFilters } from './ApplyFilters';
import { FilterSection } from './FilterSection';
import { NavBar } from './NavBar';
import { sections } from './sections';

/** What to search for. The search goes on with what it has until the button at the foot is pressed. */
export default function FiltersPage() {
  return (
    <KeyboardRoom style={styles.page}>
      <NavBar />
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.page} contentContainerStyle={styles.sections}>
        {Object.entries(sections).map(([name, section]) => (
          <FilterSection key={name} section={section} />
        ))}
      </ScrollView>
      <ApplyFilters />
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  sections: { paddingVertical: 10 },
});
