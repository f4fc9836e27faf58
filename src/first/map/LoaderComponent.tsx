/*
 * Lays the state of the map's search over the map: a text pill at the top and a spinner in the
 * middle. Both are derived from the store, and the pill can start the search again after a
 * connection error.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { connectionError, statusOf } from '../../explore/bar/mapStatus';
import { MapStatusPill } from '../../kit/map/MapStatusPill';
import { mapFilterRequest } from '../search/requests';
import { isNear, zoomOf } from '../search/selectors';

/** A text over the map about the state of its search. */
export function LoaderComponent() {
  const dispatch = useAppDispatch();
  // The selector returns the finished text, so the component renders again only when the text
  // changes, not at every move of the zoom.
  const text = useAppSelector((state) => {
    const { advertisements, isFetching, hasSearchFailed } = state.advertisement.view;
    return statusOf({ found: advertisements, isFetching, hasFailed: hasSearchFailed, zoom: zoomOf(state) });
  });
  // The spinner needs a running search and a map for which `isNear` holds.
  const isSpinning = useAppSelector((state) => state.advertisement.view.isFetching && isNear(state));
  return (
    <>
      <MapStatusPill
        text={text}
        top={10}
        onRetry={text === connectionError ? () => dispatch(mapFilterRequest()) : undefined}
      />
      {isSpinning && (
        <View aria-hidden pointerEvents="none" style={styles.middle}>
          <ActivityIndicator size="large" color="black" />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({ middle: { ...StyleSheet.absoluteFill, justifyContent: 'center' } });
