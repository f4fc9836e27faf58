/*
 * Turns the agent filters into groups of chips and segments, and each tap back into store actions.
 * A section gets its selection from `filters` and keeps none itself, so a tap shows once the
 * action has changed the record and the new `filters` come down. The controls work with ids; where
 * the record holds something else, such as a flag, the section translates in both directions.
 */
import {
  type AgentFilterRecord,
  createChangeFilterAdvertisementTypeIdsAction,
  createChangeFilterApplicationIdsAction,
  createChangeFilterIsPremiumAction,
  createChangeFilterIsUnionMemberAction,
  createChangeFilterLanguageIdsAction,
} from '../../../agent/search/actions';
import type { Action } from '../../../core/store/actions';
import { ButtonGroup } from '../../../kit/fields/choice/ButtonGroup';
import { Segment } from '../../../kit/fields/choice/Segment';
import { colors } from '../../../kit/theme/colors';
import { AgentFieldTable, dataOfFields } from '../../../reference/agentFields';
import { AgentLanguageTable } from '../../../reference/agentLanguages';

/**
 * What each section needs, so that the page can spread the same props over all of them.
 */
export interface SectionProps {
  filters: AgentFilterRecord;
  /** Gets the action that makes the change in `filters`. */
  onChange: (change: Action) => void;
}

/** The ids of the chips that are selected for an expertise. */
export const fieldIdsOf = ({ application_ids, advertisement_type_ids }: AgentFilterRecord['expertise']) =>
  AgentFieldTable.filter(({ type, data }) =>
    (type === 'application' ? application_ids : advertisement_type_ids).includes(data),
  ).map(({ id }) => id);

const title = { color: colors.blue };

export function AgentExpertiseSectionComponent({ filters, onChange }: SectionProps) {
  return (
    <ButtonGroup
      title="تخصص ها و مهارت های مشاور"
      titleStyle={title}
      data={AgentFieldTable}
      selectedItemIds={fieldIdsOf(filters.expertise)}
      isMultiSelect
      isFiller
      numberOfColumns={3}
      onChange={(ids) => {
        // The table mixes two types of fields, so one tap sends two actions, each with the ids of
        // one type. The test, for example, picks a chip of each and ends with `application_ids`
        // [1] and `advertisement_type_ids` [3].
        onChange(createChangeFilterApplicationIdsAction(dataOfFields('application', ids)));
        onChange(createChangeFilterAdvertisementTypeIdsAction(dataOfFields('advertisement_type', ids)));
      }}
    />
  );
}

/**
 * A group with a single chip stands for a flag: [1] means true and an empty list false.
 */
const premium = [{ id: 1, fa: 'مشاورین ویژه' }];

export function AgentPremiumSectionComponent({ filters, onChange }: SectionProps) {
  const { is_premium } = filters;
  return (
    <ButtonGroup
      title="انتخاب نوع مشاور"
      titleStyle={title}
      data={premium}
      selectedItemIds={is_premium ? [1] : []}
      isMultiSelect
      isFiller
      numberOfColumns={2}
      onChange={(ids) => onChange(createChangeFilterIsPremiumAction(ids.length > 0))}
    />
  );
}

const memberships = [
  { id: 'is_union_member', fa: 'عضو اتحادیه' },
  { id: 'is_not_union_member', fa: 'مشاور املاک' },
];

/**
 * Membership has three states: true, false and null, where null means that neither segment is
 * chosen. A plain truth test would mix up false and null.
 */
export function AgentUnionMemberSectionComponent({ filters, onChange }: SectionProps) {
  const { is_union_member } = filters;
  // False, for example, picks index 1 and so selects 'is_not_union_member'.
  const chosen = is_union_member === null ? [] : [memberships[is_union_member ? 0 : 1].id];
  return (
    <Segment
      data={memberships}
      selectedItemIds={chosen}
      onChange={(id) => onChange(createChangeFilterIsUnionMemberAction(id === null ? null : id === 'is_union_member'))}
    />
  );
}

export function AgentLanguagesSectionComponent({ filters, onChange }: SectionProps) {
  const { language_ids } = filters;
  return (
    <ButtonGroup
      title="مشاور مسلط به زبان"
      titleStyle={title}
      data={AgentLanguageTable}
      selectedItemIds={language_ids}
      isMultiSelect
      isFiller
      numberOfColumns={3}
      onChange={(ids) => onChange(createChangeFilterLanguageIdsAction(ids as number[]))}
    />
  );
}
