/*
 * Counts down to the moment stored as nextUpdateAt, then offers a button that loads the list
 * again. The remaining time is worked out anew at each render, and a timeout causes the next
 * render at the next full second. Agents who receive requests instantly get a plain note, with
 * neither clock nor button.
 */
import { useEffect, useReducer } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { indexAgentRequests } from './requests';

const GREEN = '#00BB27';

/**
 * 3725 seconds give 1, 62 % 60 = 2 and 5, so '01:02:05'. Hours do not wrap at 24.
 */
const clockText = (seconds: number) =>
  [seconds / 3600, (seconds / 60) % 60, seconds % 60]
    .map((part) => String(Math.floor(part)).padStart(2, '0'))
    .join(':');

/** Calculated from the clock, so that it is also right after the app was in the background. */
function useSecondsUntil(deadline: number) {
  // The count itself is never read. Raising it only forces a render.
  const [, tick] = useReducer((ticks: number) => ticks + 1, 0);
  const left = deadline - Date.now();
  useEffect(() => {
    if (left <= 0) return;
    // With 2300 ms left it waits 300 ms, to the change of the second. On a full second the
    // remainder is 0, so it waits 1000. The effect has no dependencies, so each render replaces
    // the timeout.
    const timer = setTimeout(tick, left % 1000 || 1000);
    return () => clearTimeout(timer);
  });
  // Rounded up, so that 0 appears only once the deadline is reached and not during the last
  // second.
  return Math.ceil(left / 1000);
}

/** Shows the time until the server's next update of the list, and after that a button that loads the list. */
export function TimerComponent() {
  const dispatch = useAppDispatch();
  const hasTimer = useAppSelector(
    (state) => state.auth.user?.agent?.request_receive_type !== 'REQUEST_RECEIVE_INSTANT',
  );
  const isLoading = useAppSelector((state) => state.request.agent_requests.is_fetching);
  // A deadline of 0 lies far in the past, so no timeout is ever set for an instant agent.
  const seconds = useSecondsUntil(
    useAppSelector((state) => (hasTimer ? state.request.agent_requests.nextUpdateAt : 0)),
  );
  return (
    <View style={styles.timer}>
      {seconds > 0 && (
        <PersianTextMediumComponent role="timer" style={styles.clock}>
          {clockText(seconds)}
        </PersianTextMediumComponent>
      )}
      {hasTimer && seconds <= 0 ? (
        <Touchable
          hitSlop={6}
          disabled={isLoading}
          style={styles.button}
          onPress={() => dispatch(indexAgentRequests())}
        >
          <PersianTextMediumComponent style={styles.label}>بروزرسانی</PersianTextMediumComponent>
        </Touchable>
      ) : (
        <PersianTextRegularComponent style={styles.note}>
          {hasTimer ? 'تا بروزرسانی بعدی' : 'درخواست ها تا این لحظه'}
        </PersianTextRegularComponent>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  timer: { height: 56, alignItems: 'center', justifyContent: 'center' },
  clock: { fontSize: 17, lineHeight: 24, color: GREEN },
  note: { fontSize: 11, color: colors.dark },
  button: { height: 32, paddingHorizontal: 22, borderRadius: 16, justifyContent: 'center', backgroundColor: GREEN },
  label: { fontSize: 12, color: colors.white },
});
