import { ScrollView, StyleSheet, View } from 'react-native';
import { useAppDispatch } from '../../../core/store/store';
import { Button } from '../../../kit/buttons/Button';
import { Text } from '../../../kit/text/SizedText';
import { colors } from '../../../kit/theme/colors';
import { useTabHistory } from '../../history';
import { sendAgentFilterRequest } from '../requests';
import { AgentFilterNavBarComponent } from './AgentFilterNavBarComponent';
import {
  AgentExpertiseSectionComponent,
  AgentLanguagesSectionComponent,
  AgentPremiumSectionComponent,
  AgentUnionMemberSectionComponent,
} from './sections';

/** Narrows the list of agents. What is chosen counts at once, and is searched for with the button at the foot. */
export function ExploreAgentFilterComponent() {
  const dispatch = useAppDispatch();
  const { goBack } = useTabHistory();
  const search = () => {
    dispatch(sendAgentFilterRequest());
    goBack();
  };
  return (
    <View style={styles.page}>
      <AgentFilterNavBarComponent />
      <ScrollView style={styles.page} contentContainerStyle={styles.sections}>
        <AgentExpertiseSectionComponent />
        <AgentPremiumSectionComponent />
        <AgentUnionMemberSectionComponent />
        <AgentLanguagesSectionComponent />
      </ScrollView>
      <Button.StoreAndContinue onPress={search} style={styles.show}>
        <Text.Normal color={colors.white}>مشاهده نتایج</Text.Normal>
      </Button.StoreAndContinue>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  sections: { paddingVertical: 10 },
  show: { height: 48, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
});
