/*
 * Lets the user edit the agent filters on a page of their own. The draft starts as a copy of the
 * stored filters and changes through the same reducer as the store, so both follow the same rules.
 * Confirming writes the draft, searches and leaves; clearing resets the store and leaves, with the
 * search to follow.
 */
import { useReducer } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  type AgentFilterFormValues,
  type AgentFilterRecord,
  createResetFiltersAction,
  createSetFiltersAction,
} from '../../agent/search/actions';
import { agentFilters } from '../../agent/search/reducer';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { AgentFilterPage } from '../../explore/agents/filter/AgentFilterPage';
import { fieldIdsOf } from '../../explore/agents/filter/sections';
import { agentSearchDebounce } from '../../explore/agents/requests';
import { colors } from '../../kit/theme/colors';
import { AgentLanguageTable } from '../../reference/agentLanguages';
import { sendAgentFilterRequest } from './requests';

/**
 * The action takes form values, so the record is translated back. Membership has three states:
 * true sets the first flag, false the second, and undefined neither. Languages come out in the
 * order of the table.
 */
const valuesOf = ({
  expertise,
  is_premium,
  language_ids,
  is_union_member,
}: AgentFilterRecord): AgentFilterFormValues => ({
  agent_fields_id: fieldIdsOf(expertise),
  agent_categories: is_premium ? [1] : [],
  agent_languages: AgentLanguageTable.map(({ id }) => id).filter((id) => language_ids.includes(id)),
  is_union_member: is_union_member === true,
  is_not_union_member: is_union_member === false,
});

/** The choices are a draft, which only the button at the foot writes to the store. */
export default function AgentFilterComponent() {
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const filters = useAppSelector(({ agent }) => agent.view.filters);
  // The stored filters are read once, on mounting; later changes in the store do not reach the
  // draft.
  const [draft, changeDraft] = useReducer(agentFilters, filters);

  const back = () => dispatch(createNavigationGoBack());
  const search = () => dispatch(sendAgentFilterRequest());
  const setFilters = () => {
    // This must come before the search, which takes no filters and relies on those in the store.
    dispatch(createSetFiltersAction(valuesOf(draft)));
    search();
    back();
  };
  const resetFilters = () => {
    dispatch(createResetFiltersAction(false, false));
    // The search runs after this page has closed, which works because it needs nothing but
    // `dispatch`.
    agentSearchDebounce.schedule(search);
    back();
  };
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <AgentFilterPage
        filters={draft}
        onChange={changeDraft}
        onConfirm={setFilters}
        onClear={resetFilters}
        onBack={back}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
