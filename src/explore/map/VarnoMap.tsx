import { type Ref, useCallback, useEffect, useRef, useState } from 'react';
import { httpRequest } from '../../core/http/exploreLayer';
import { readFoundHomes } from '../../core/http/readers';
import { useAppDispatch } from '../../core/store/store';
import type { Page } from '../../core/types';
import { OwnPositionDot } from '../../kit/map/OwnPositionDot';
import { MapView } from '../../platform/map/Map';
import type { MapCommands } from '../../platform/map/types';
import { useLatest } from '../../platform/useLatest';
import { urls } from '../../reference/explorePaths';
import type { MapPoint, MapRegion, Ring } from '../../reference/places/geo';
import { getZoomLevel, maxZoomLevel } from '../../reference/places/geometry';
import type { ExploreRow } from '../actions';
import { signalOfSearch } from '../list/requests';
import type { FilterRecord } from '../types';
import { AdvertisementMarkers } from './AdvertisementMarkers';
import { drawnOutline } from './drawnOutline';
import type { Outlook } from './followCamera';
import { levelOf } from './markers';
import { SearchArea } from './SearchArea';

interface VarnoMapProps {
  ref?: Ref<MapCommands>;
  /** Only the first value is used. */
  initialRegion: MapRegion;
  /** The conditions of the search. Their `shape` is the area. */
  filters: FilterRecord;
  /** The homes to draw: those that the newest search has found. */
  advertisements: readonly ExploreRow[];
  /** 0 for none. */
  selectedAdvertisementId: number;
  /** With this on, a finger draws the area to search in. Once it is drawn, the finger moves the map again. */
  isDrawMode: boolean;
  /** Called after the first placement and after each move, before the search that they start. */
  onRegionChangeComplete: (region: Outlook) => void;
  /** Called when a search starts. One of the next two follows, unless a newer search aborts it. */
  onMapDataFetching: () => void;
  onMapDataSuccess: (answer: Page<ExploreRow>) => void;
  onMapDataFailure: () => void;
  /** Called with NaN for a press beside the homes. */
  onChangeSelectedAdvertisementId: (id: number) => void;
  /** The outline as it was drawn: its first point is not repeated at the end. */
  onDrawComplete: (coordinates: Ring) => void;
}

/** As many homes as a screen can show. */
const HOMES = 1000;
const path = `${urls.api.advertisement.filter._post}&window_size=${HOMES}`;

/** A map that searches for homes itself, each time its filters have changed and it is zoomed in far enough. */
export function VarnoMap(props: VarnoMapProps) {
  const { filters, advertisements, selectedAdvertisementId, isDrawMode } = props;
  const dispatch = useAppDispatch();
  const [stroke, setStroke] = useState<MapPoint[]>([]);
  const [level, setLevel] = useState(() => levelOf(getZoomLevel(props.initialRegion)));
  const [rests, setRests] = useState(0);
  const zoom = useRef(0);
  const searched = useRef<FilterRecord>(undefined);
  const latest = useLatest(props);

  // biome-ignore lint/correctness/useExhaustiveDependencies: after each move the map may be zoomed in far enough
  useEffect(() => {
    if (zoom.current < maxZoomLevel || searched.current === filters) return;
    searched.current = filters;
    latest.current.onMapDataFetching();
    // Not aborted when the map is unmounted: the store shows it as running until one of these callbacks is called.
    const callbacks = {
      success: (answer: Page<ExploreRow>) => latest.current.onMapDataSuccess(answer),
      failure: () => latest.current.onMapDataFailure(),
    };
    const options = { isQuiet: true, read: readFoundHomes, signal: signalOfSearch() };
    dispatch(httpRequest(path, 'post', callbacks, { body: filters }, options));
  }, [dispatch, filters, rests]);

  const follow = (region: MapRegion) => setLevel(levelOf(getZoomLevel(region)));
  const rest = (region: MapRegion) => {
    zoom.current = getZoomLevel(region);
    follow(region);
    setRests((count) => count + 1);
    props.onRegionChangeComplete({ ...region, zoom: zoom.current });
  };

  const draw = (points: MapPoint[], isDone: boolean) => {
    setStroke(isDone ? [] : points);
    if (isDone) props.onDrawComplete(points.map(({ longitude, latitude }) => [longitude, latitude]));
  };

  const outline = isDrawMode ? drawnOutline(filters.shape) : null;
  const select = useCallback((id: number) => latest.current.onChangeSelectedAdvertisementId(id), [latest]);

  return (
    <MapView
      ref={props.ref}
      initialRegion={props.initialRegion}
      isDrawMode={isDrawMode && !outline}
      onDraw={draw}
      onPress={() => select(Number.NaN)}
      onRegionChange={follow}
      onRegionChangeComplete={rest}
    >
      {isDrawMode && <SearchArea stroke={stroke} outline={outline} />}
      <AdvertisementMarkers
        advertisements={advertisements}
        selectedId={selectedAdvertisementId}
        level={level}
        onPress={select}
      />
      <OwnPositionDot />
    </MapView>
  );
}
