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

/** The area has no id: another one is that of another page. */
const areaOnShow: RecordOnShow<WalkScore> = {
  read: ({ advertisement: { view } }: StoreState) => (Array.isArray(view.walkScore) ? null : view.walkScore),
  putBack: (area) => walkScoreTypes.success([area]),
  isSame: (one, other) => one === other,
};

/** How far one gets from a place, and the way of travel it was asked for. */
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
    // The area of the last answer stays, and the controls say again what it is.
    else setTravel(answered.current ?? atFirst);
  };

  // Before anything is painted: the area on show may be that of the home before.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each home has a box of its own
  useLayoutEffect(() => {
    dispatch(createResetAction());
    ask(atFirst);
  }, []);

  // The page of another home may have asked before the answer came.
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
