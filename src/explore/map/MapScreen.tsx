/*
 * Joins the map component to the store in both directions. Filters, found rows, draw mode and
 * selection flow down as props, and the map's search callbacks go back as actions. Camera movement
 * takes a separate path: finished moves and drawn outlines are handed to a follower, which answers
 * by animating the map through a ref.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { useAppSelector, useAppStore } from '../../core/store/store';
import type { MapCommands } from '../../platform/map/types';
import { createFilterFailureAction, createFilterRequestAction, createFilterSuccessAction } from '../actions';
import { followMap } from './followMap';
import { selectAdvertisementById } from './requests';
import { useSelectedId } from './selection';
import { VarnoMap } from './VarnoMap';

/** The map of the search tab, connected to the store. */
export function MapScreen() {
  const store = useAppStore();
  const { dispatch } = store;
  const filters = useAppSelector(({ r }) => r.advertisement.filters.data);
  const rows = useAppSelector(({ r }) => r.advertisement.api.filter.data.data);
  const isDrawMode = useAppSelector(({ r }) => r.map.is_draw_mode);
  const selectedId = useSelectedId();
  // Read once without subscribing: later changes of the centre reach the map as camera moves of
  // the follower, not through this prop.
  const [initialRegion] = useState(() => store.getState().r.map.center_location);

  const view = useRef<MapCommands>(null);
  // Empty until the layout effect has run, hence the optional calls in the callbacks below.
  const follower = useRef<ReturnType<typeof followMap>>(undefined);
  // Before the first paint, which would show the card of an earlier visit.
  useLayoutEffect(() => {
    const created = followMap(store, (region) => view.current?.animateToRegion(region));
    follower.current = created;
    // Handed over without its object, so `stop` must not rely on `this`.
    return created.stop;
  }, [store]);

  return (
    <VarnoMap
      ref={view}
      initialRegion={initialRegion}
      filters={filters}
      advertisements={rows}
      selectedAdvertisementId={selectedId}
      isDrawMode={isDrawMode}
      onRegionChangeComplete={(region) => follower.current?.regionChanged(region)}
      onMapDataFetching={() => dispatch(createFilterRequestAction())}
      onMapDataSuccess={(answer) => dispatch(createFilterSuccessAction(answer))}
      onMapDataFailure={() => dispatch(createFilterFailureAction(null))}
      onChangeSelectedAdvertisementId={(id) => dispatch(selectAdvertisementById(id))}
      onDrawComplete={(outline) => follower.current?.outlineDrawn(outline)}
    />
  );
}
