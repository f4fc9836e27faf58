/*
 * Lays out the filter page: the bar on top, four sections that scroll, and the button that shows
 * the results below them. It keeps no state; the chosen filters come in as props, and each change
 * goes out through `onChange`.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../kit/buttons/Button';
import { ScrollView } from '../../../kit/lists/ScrollView';
import { Text } from '../../../kit/text/SizedText';
import { colors } from '../../../kit/theme/colors';
import { AgentFilterNavBarComponent, type NavBarProps } from './AgentFilterNavBarComponent';
import {
  AgentExpertiseSectionComponent,
  AgentLanguagesSectionComponent,
  AgentPremiumSectionComponent,
  AgentUnionMemberSectionComponent,
  type SectionProps,
} from './sections';

/**
 * The props of the bar and of the sections are joined here, so a new section prop reaches the
 * sections through the rest object `section` without a change below.
 */
interface AgentFilterPageProps extends SectionProps, NavBarProps {
  onConfirm: () => void;
}

/** Narrows the list of agents. */
export function AgentFilterPage({ onBack, onClear, onConfirm, ...section }: AgentFilterPageProps) {
  return (
    <View style={styles.page}>
      <AgentFilterNavBarComponent onBack={onBack} onClear={onClear} />
      <ScrollView style={styles.page} contentContainerStyle={styles.sections}>
        <AgentExpertiseSectionComponent {...section} />
        <AgentPremiumSectionComponent {...section} />
        <AgentUnionMemberSectionComponent {...section} />
        <AgentLanguagesSectionComponent {...section} />
      </ScrollView>
      <Button.StoreAndContinue onPress={onConfirm} style={styles.show}>
        <Text.Normal color={colors.white}>مشاهده نتایج</Text.Normal>
      </Button.StoreAndContinue>
    </View>
  );
}

/**
 * The page and the scroll area share `page`; with `flex: 1` the scroll area takes the height that
 * the bar and the button leave.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  sections: { paddingVertical: 10 },
  show: { height: 48, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
});
