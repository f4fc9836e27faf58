/*
 * Draws the heading of the agent's list with a button for sorting on one side and one for the
 * filters on the other. Sorting opens a dialog in place, whose visibility is the only local state,
 * whereas the filters have a page of their own. The chosen direction lives in the store, and the
 * list is loaded again after each choice.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { SortingModalComponent } from '../../kit/dialogs/choice/SortingModalComponent';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { setDirectionAction } from './actions';
import { indexAgentRequests } from './requests';

/**
 * These ids exist only for the dialog. The store and the query use 'asc' and 'desc' instead.
 */
const NEWEST = 1;
const OLDEST = 2;
const sortingTypes = [
  { id: NEWEST, title: 'جدید ترین' },
  { id: OLDEST, title: 'قدیمی ترین' },
];

/** The title of the agent's list, between its order and its filters. */
export function HeaderComponent() {
  const dispatch = useAppDispatch();
  const direction = useAppSelector((state) => state.request.agent_requests.filter.direction);
  const [isSorting, setIsSorting] = useState(false);
  // The direction is stored first, since the load that follows takes it from the store. In the
  // opposite order the list would come back in the old direction.
  const sort = (id: number) => {
    // Only OLDEST gives 'asc', and each other id falls back to 'desc'. The dialog gets its
    // selected id by the same mapping turned round.
    dispatch(setDirectionAction(id === OLDEST ? 'asc' : 'desc'));
    dispatch(indexAgentRequests());
  };
  // A function that returns elements rather than a component, so a new render of the header does
  // not mount the buttons again.
  const button = (label: string, onPress: () => void) => (
    <Touchable style={styles.button} onPress={onPress}>
      <PersianTextRegularComponent style={styles.label}>{label}</PersianTextRegularComponent>
    </Touchable>
  );
  return (
    <View>
      <View style={styles.row}>
        {button('مرتب سازی', () => setIsSorting(true))}
        <PersianTextMediumComponent role="heading" style={styles.title}>
          درخواست های متقاضیان ملک
        </PersianTextMediumComponent>
        {button('فیلتر ها', () => dispatch(createNavigate('AgentRequestFilter')))}
      </View>
      <PersianTextRegularComponent style={styles.subtitle}>
        می توانید مستقیما با متقاضیان ملک در ارتباط باشید
      </PersianTextRegularComponent>
      <SortingModalComponent
        sortingTypes={sortingTypes}
        selectedSortingTypeId={direction === 'asc' ? OLDEST : NEWEST}
        isVisible={isSorting}
        onChangeSortingType={sort}
        onClose={() => setIsSorting(false)}
      />
    </View>
  );
}

/**
 * Both buttons have the same fixed width and the title takes the rest, which keeps the title in
 * the middle of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  button: { width: 74, height: 44, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 12, color: colors.blue },
  title: { flex: 1, fontSize: 13, textAlign: 'center', color: '#2E3440' },
  subtitle: { fontSize: 11, textAlign: 'center', color: colors.dark },
});
