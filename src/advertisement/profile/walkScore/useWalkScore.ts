import { useLayoutEffect, useRef, useState } from 'react';
import { type RecordOnShow, useRecordOnShow } from '../../../core/navigation/recordOnShow';
import { useOnTopAgain } from '../../../core/navigation/screen';
import { type StoreState, useAppDispatch } from '../../../core/store/store';
import type { GeoPoint } from '../../../reference/places/geo';
import type { TravelMode } from '../../../reference/places/travelModes';
import { walkScoreTypes } from '../../actions';
import type { WalkScore } from '../../types';
import { createResetAction, walkScoreRequest } from '../requests';

interface Travel {
  type: TravelMode;
  /** In minutes. */
  time: number;
}

const atFirst: Travel = { type: 'WALK', time: 20 };

/** Areas have no id, so each page recognizes its own one by the object. */
const areaOnShow: RecordOnShow<WalkScore> = {
  read: ({ advertisement: { view } }: StoreState) => (Array.isArray(view.walkScore) ? null : view.walkScore),
  putBack: (area) => walkScoreTypes.success([area]),
  isSame: (one, other) => one === other,
};

/** The area that can be reached from a place, and the mode and time of travel for which it was requested. */
export function useWalkScore(point: GeoPoint | null) {
  const dispatch = useAppDispatch();
  const area = useRecordOnShow(areaOnShow);
  const [travel, setTravel] = useState(atFirst);
  const answered = useRef<Travel | null>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const isMapReady = useRef(false);

  const ask = async (wanted: Travel) => {
    if (!point) return;
    setTravel(wanted);
    const outcome = await dispatch(walkScoreRequest({ point, ...wanted, isMapReady: isMapReady.current }));
    if (outcome === 'cancelled') return;
    setHasFailed(outcome !== 'done');
    if (outcome === 'done') answered.current = wanted;
    // The last area stays on the map, so the controls go back to that area's way of travel.
    else setTravel(answered.current ?? atFirst);
  };

  // Before the first paint, which would show the previous home's area.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each home mounts this hook anew
  useLayoutEffect(() => {
    dispatch(createResetAction());
    ask(atFirst);
  }, []);

  // The page of another home may have aborted this page's call.
  useOnTopAgain(() => {
    if (answered.current !== travel) ask(travel);
  });

  return {
    area,
    hasFailed,
    ...travel,
    ask,
    onMapReady: () => {
      isMapReady.current = true;
    },
  };
}
