/*
 * Chooses what the tab shows from the user in the store: the matching list, the user's own
 * requests, or the first step of the form.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { setFilterSetAt, setShowRequestBadge } from '../core/session/actions';
import { useAppDispatch, useAppSelector } from '../core/store/store';
import { RequestFirstStep } from './form/steps/RequestFirstStep';
import { MyRequestsComponent } from './list/MyRequestsComponent';
import { AgentRequestListComponent } from './matching/AgentRequestListComponent';

/** The request tab. Opening it clears its badge. */
export default function RequestComponent() {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const user = useAppSelector(({ auth }) => auth.user);
  // Must stay above the returns below, because React needs the same hooks in the same order on
  // each render.
  useEffect(() => {
    dispatch(setShowRequestBadge(false));
    dispatch(setFilterSetAt(null));
  }, [dispatch]);

  // Being an agent wins over having a request. Without a user both checks fail and the form
  // appears.
  if (user?.is_agent) return <AgentRequestListComponent />;
  if (user?.has_request) return <MyRequestsComponent />;
  return (
    <View style={[styles.tab, { paddingTop: top }]}>
      <RequestFirstStep />
    </View>
  );
}

const styles = StyleSheet.create({ tab: { flex: 1 } });
