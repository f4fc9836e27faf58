/*
 * Shows the agents that came with the agency record, each card also given the agency's manager,
 * above a link that navigates to 'AgentList'. Nothing here shortens the list, so its length is
 * whatever the record holds. When `agents` is missing, the title and the link still appear.
 */
import { StyleSheet, View } from 'react-native';
import { createNavigate } from '../../../core/navigation/actions';
import { useAppDispatch } from '../../../core/store/store';
import { LinkButton } from '../../../kit/buttons/LinkButton';
import { SectionCard } from '../../../kit/layout/SectionCard';
import type { AgencyProps } from '../../actions';
import { AGENTS_TITLE, AgentCardComponent } from '../../lists/AgentCardComponent';

/** The first few of the agency's agents. */
export function AgentsListComponent({ agency }: AgencyProps) {
  // The navigation carries no agency id.
  const dispatch = useAppDispatch();
  return (
    <SectionCard title={AGENTS_TITLE}>
      <View style={styles.agents}>
        {agency.agents?.map((agent) => (
          <AgentCardComponent key={agent.id} agent={agent} agentManager={agency.manager} />
        ))}
      </View>
      <LinkButton text="مشاهده همه مشاورین" onPress={() => dispatch(createNavigate('AgentList'))} />
    </SectionCard>
  );
}

const styles = StyleSheet.create({ agents: { marginTop: -8, marginBottom: 10 } });
