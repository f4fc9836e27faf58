/*
 * Shows the agent's experience with the skills inside it. Two lists of skills are translated
 * through their catalogues and joined into one, which stays cut short until the viewer expands it.
 */
import { useState } from 'react';
import { LinkButton } from '../../../kit/buttons/LinkButton';
import { ExperienceBand } from '../../../kit/profile/ExperienceBand';
import type { CatalogueEntry } from '../../../reference/catalogue';
import { AdvertisementTypeCatalogue } from '../../../reference/estates/advertisementTypes';
import { ApplicationCatalogue } from '../../../reference/estates/applications';
import type { Titled } from '../../../reference/values';
import { readFromObjectDictionary } from '../../../rules/dictionary';
import type { AgentProps } from '../../actions';
import { Tags } from './Tags';

/**
 * With exactly four skills all are visible and there is no link; with five, four are visible and
 * the link appears.
 */
const SHOWN = 4;

const tagsOf = (skills: Titled[] | undefined, catalogue: CatalogueEntry[]) =>
  (skills ?? []).map(({ title }) => ({ text: readFromObjectDictionary(title, catalogue) }));

/** The agent's experience and skills. */
export function TagsComponent({ agent }: AgentProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  // Types of advertisement come first, so three of them and two applications leave one application
  // visible while collapsed.
  const skills = [
    ...tagsOf(agent.expertise_advertisement_types, AdvertisementTypeCatalogue),
    ...tagsOf(agent.expertise_applications, ApplicationCatalogue),
  ];
  return (
    <ExperienceBand startedAt={agent.start_work_date} joinedAt={agent.created_at}>
      <Tags tags={isExpanded ? skills : skills.slice(0, SHOWN)} isCentred />
      {skills.length > SHOWN && (
        <LinkButton
          text={isExpanded ? 'نمایش کمتر' : 'نمایش بیشتر'}
          sign={isExpanded ? '−' : '+'}
          onPress={() => setIsExpanded(!isExpanded)}
        />
      )}
    </ExperienceBand>
  );
}
