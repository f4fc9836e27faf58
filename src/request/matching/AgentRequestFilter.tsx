/*
 * Lets an agent narrow the list of buyers' requests by region and by type. Both selections are
 * read from the filter in the store and written back to it on each change, so the page keeps no
 * state of its own. Confirming closes the page and asks for the list again, which then takes the
 * stored filter.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { BottomActionButtonComponent } from '../../kit/buttons/BottomActionButtonComponent';
import { Touchable } from '../../kit/buttons/Touchable';
import { ModalMultiSelectComponent } from '../../kit/fields/choice/ModalMultiSelectComponent';
import { TitleBarComponent } from '../../kit/layout/TitleBarComponent';
import { ScrollView } from '../../kit/lists/ScrollView';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { RequestTypeCatalogue } from '../../reference/requestFields';
import type { BuyerRequestRecord } from '../types';
import { clearFiltersAction, setRegionIdsFilterAction, setTypesFilterAction } from './actions';
import { indexAgentRequests } from './requests';

/**
 * The title of a catalogue entry serves as the id, because the filter stores the types of requests
 * themselves. The cast is unchecked, so the titles in the catalogue must stay equal to those
 * types.
 */
const types = RequestTypeCatalogue.map(({ title, dictionary }) => ({
  id: title as BuyerRequestRecord['type'],
  dictionary,
}));

const SectionTitle = ({ text }: { text: string }) => (
  <PersianTextMediumComponent role="heading" style={styles.section}>
    {text}
  </PersianTextMediumComponent>
);

/** The filters of the agent's list. Each choice is stored at once, but the list is loaded only after a confirmation. */
export default function AgentRequestFilter() {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const filter = useAppSelector((state) => state.request.agent_requests.filter);
  // Undefined while no user is signed in or the user is no agent. The dialog then gets an empty
  // list of regions.
  const served = useAppSelector((state) => state.auth.user?.agent?.regions);
  // Only the regions that the agent serves can be chosen. The fallback to an empty array sits
  // inside the memo, so a missing list does not give a new dependency at each render.
  const regions = useMemo(() => (served ?? []).map(({ id, name }) => ({ id, dictionary: { fa: name } })), [served]);
  // Also the action of the cancel icon. It undoes nothing: choices made before stay in the store
  // and count at the next load of a first page.
  const back = () => dispatch(createNavigationGoBack());
  // No filter is handed over here, since the choices are already in the store when the button is
  // pressed.
  const confirm = () => {
    back();
    dispatch(indexAgentRequests());
  };
  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <View>
        <TitleBarComponent titleText="فیلتر ها" iconName="cancel" onIconClicked={back} />
        <Touchable style={styles.clear} onPress={() => dispatch(clearFiltersAction())}>
          <PersianTextRegularComponent style={styles.label}>پاک کردن</PersianTextRegularComponent>
        </Touchable>
      </View>
      <ScrollView contentContainerStyle={styles.fields}>
        <SectionTitle text="محدوده" />
        <ModalMultiSelectComponent
          multiSelect
          titleText="محدوده"
          entries={regions}
          selectedEntryIds={filter.region_ids}
          onChange={(rows) => dispatch(setRegionIdsFilterAction(rows.map(({ id }) => id)))}
        />
        <SectionTitle text="نوع درخواست" />
        <ModalMultiSelectComponent
          multiSelect
          titleText="نوع درخواست"
          entries={types}
          selectedEntryIds={filter.types}
          onChange={(rows) => dispatch(setTypesFilterAction(rows.map(({ id }) => id)))}
        />
      </ScrollView>
      <BottomActionButtonComponent text="تایید" onPress={confirm} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  clear: { position: 'absolute', bottom: 0, left: 0, height: 45, paddingHorizontal: 15, justifyContent: 'center' },
  label: { fontSize: 12, color: colors.blue },
  fields: { paddingBottom: 12 },
  section: { marginHorizontal: 20, marginTop: 16, fontSize: 13, textAlign: 'right', color: colors.dark },
});
