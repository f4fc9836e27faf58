/*
 * Lists the agents of a home in a white card under a heading, with one `AgentCardComponent` for
 * each. The cards take their order from the record, and React tells them apart by `agent.id`, so
 * the ids must differ within a home.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../kit/buttons/Touchable';
import { IconComponent } from '../../kit/pictures/icons';
import { PersianTextMediumComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import type { SectionProps } from '../profile/sections/sections';
import { AgentCardComponent } from './AgentCardComponent';

/** The agents who offer the home for its owner, with the state of each cooperation. */
export const ManageAdvertisementAgentsComponent = ({ advertisement }: SectionProps) => {
  // The page mounts this section only for a list that isn't empty, and the fallback keeps `map`
  // and `length` working for any other caller. The last card is found by its place: of three
  // agents, place 2 equals 3 - 1.
  const agents = advertisement.agents ?? [];
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <PersianTextMediumComponent role="heading" style={styles.title}>
          مشاوران این آگهی
        </PersianTextMediumComponent>
        <Touchable aria-label="افزودن مشاور" hitSlop={12}>
          <IconComponent name="plus" size={16} color={colors.blue} />
        </Touchable>
      </View>
      {agents.map((agent, place) => (
        <AgentCardComponent key={agent.id} agent={agent} lastItem={place === agents.length - 1} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  section: {
    marginHorizontal: 15,
    marginBottom: 10,
    paddingHorizontal: 15,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  header: { height: 44, flexDirection: 'row-reverse', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 13, color: colors.dark },
});
