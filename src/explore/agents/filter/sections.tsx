import {
  createChangeFilterAdvertisementTypeIdsAction,
  createChangeFilterApplicationIdsAction,
  createChangeFilterIsPremiumAction,
  createChangeFilterIsUnionMemberAction,
  createChangeFilterLanguageIdsAction,
} from '../../../agent/search/actions';
import { useAppDispatch, useAppSelector } from '../../../core/store/store';
import { ButtonGroup } from '../../../kit/fields/ButtonGroup';
import { Segment } from '../../../kit/fields/Segment';
import { colors } from '../../../kit/theme/colors';
import { AgentFieldTable, dataOfFields } from '../../../reference/agentFields';
import { AgentLanguageTable } from '../../../reference/agentLanguages';

// Each shows what the search holds, and writes there at once.

const title = { color: colors.blue };
const useFilters = () => useAppSelector(({ r }) => r.agent.view.filters);

export function AgentExpertiseSectionComponent() {
  const dispatch = useAppDispatch();
  const { application_ids, advertisement_type_ids } = useFilters().expertise;
  const chosen = AgentFieldTable.filter(({ type, data }) =>
    (type === 'application' ? application_ids : advertisement_type_ids).includes(data),
  );
  return (
    <ButtonGroup
      title="تخصص ها و مهارت های مشاور"
      titleStyle={title}
      data={AgentFieldTable}
      selectedItemIds={chosen.map(({ id }) => id)}
      isMultiSelect
      isFiller
      numberOfColumns={3}
      onChange={(ids) => {
        dispatch(createChangeFilterApplicationIdsAction(dataOfFields('application', ids)));
        dispatch(createChangeFilterAdvertisementTypeIdsAction(dataOfFields('advertisement_type', ids)));
      }}
    />
  );
}

const premium = [{ id: 1, fa: 'مشاورین ویژه' }];

export function AgentPremiumSectionComponent() {
  const dispatch = useAppDispatch();
  const { is_premium } = useFilters();
  return (
    <ButtonGroup
      title="انتخاب نوع مشاور"
      titleStyle={title}
      data={premium}
      selectedItemIds={is_premium ? [1] : []}
      isMultiSelect
      isFiller
      numberOfColumns={2}
      onChange={(ids) => dispatch(createChangeFilterIsPremiumAction(ids.length > 0))}
    />
  );
}

const memberships = [
  { id: 'is_union_member', fa: 'عضو اتحادیه' },
  { id: 'is_not_union_member', fa: 'مشاور املاک' },
];

export function AgentUnionMemberSectionComponent() {
  const dispatch = useAppDispatch();
  const { is_union_member } = useFilters();
  const chosen = is_union_member === null ? [] : [memberships[is_union_member ? 0 : 1].id];
  return (
    <Segment
      data={memberships}
      selectedItemIds={chosen}
      onChange={(id) => dispatch(createChangeFilterIsUnionMemberAction(id === null ? null : id === 'is_union_member'))}
    />
  );
}

export function AgentLanguagesSectionComponent() {
  const dispatch = useAppDispatch();
  const { language_ids } = useFilters();
  return (
    <ButtonGroup
      title="مشاور مسلط به زبان"
      titleStyle={title}
      data={AgentLanguageTable}
      selectedItemIds={language_ids}
      isMultiSelect
      isFiller
      numberOfColumns={3}
      onChange={(ids) => dispatch(createChangeFilterLanguageIdsAction(ids as number[]))}
    />
  );
}
