/*
 * Decides whom a visitor is shown as the contact of a home and draws it in a card without a title.
 * Agents are rows that behave as one radio group, with the chosen id kept here.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SectionCard } from '../../../kit/layout/SectionCard';
import { PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import { knownOwner, withheldContactText } from '../../details/contact';
import type { SectionProps } from '../sections/sections';
import { AgentItemComponent } from './AgentItemComponent';
import { OwnerCardComponent } from './OwnerCardComponent';

/** The agents of a home, else its owner, else a text that explains how to get the contact. */
export function AgentsListComponent({ advertisement }: SectionProps) {
  // Undefined until a row is pressed, so at first no agent is marked. One id for the whole list
  // means that choosing an agent unmarks the previous one.
  const [selectedAgent, setSelectedAgent] = useState<number>();
  const { agents } = advertisement;
  const owner = knownOwner(advertisement);
  // A missing list and an empty one count the same. Agents win even if the owner is known as well,
  // and the explaining text needs both to be absent.
  return (
    <SectionCard>
      {agents?.length
        ? agents.map((agent) => (
            <AgentItemComponent
              key={agent.id}
              agent={agent}
              isSelected={agent.id === selectedAgent}
              onPress={() => setSelectedAgent(agent.id)}
            />
          ))
        : owner && <OwnerCardComponent owner={owner} />}
      {!agents?.length && !owner && (
        <PersianTextRegularComponent style={styles.text}>{withheldContactText()}</PersianTextRegularComponent>
      )}
    </SectionCard>
  );
}

const styles = StyleSheet.create({ text: { fontSize: 12, lineHeight: 22, textAlign: 'right', color: colors.dark } });
