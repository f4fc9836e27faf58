/*
 * Drives a visit from the device's sensors to the store. The position starts both searches, and
 * the first heading is stored once; each effect runs while its value is absent and no device
 * problem is set. An abort signal ties the requests to the visit, and the hook hands back the
 * problem to show and the way to retry.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { cwarn } from '../core/log';
import { useIsOnTop } from '../core/navigation/screen';
import { useAppStore } from '../core/store/store';
import type { CameraProblem } from '../platform/ar/camera';
import { watchHeading } from '../platform/sensors/heading';
import { currentPosition, PositionError } from '../platform/sensors/position';
import { createChangeInitialDirectionAction, createResetAction } from './actions';
import { useAr, useGeneration } from './generation';
import { problemTexts } from './problems';
import { changeInitialPosition, fetchArData, repeatFailedSearches } from './requests';
import type { ArView } from './types';

const POSITION_TIMEOUT = 100_000;

/** Runs one visit: gets the position and the first heading, and searches. The state is reset before and after it. */
export function useVisit(view: ArView) {
  const { branchOf, httpLayer: via } = useGeneration();
  const { dispatch, getState } = useAppStore();
  const isOnTop = useIsOnTop();
  const hasPosition = useAr((ar) => ar.status.initial_position !== null);
  const hasDirection = useAr((ar) => ar.status.initial_direction !== null);
  const haveSearchesFailed = useAr((ar) => ar.advertisements.hasFailed && ar.agencies.hasFailed);
  const [deviceProblem, setDeviceProblem] = useState<string>();

  const signal = useRef<AbortSignal>(undefined);
  // A layout effect runs before the ordinary effects below, so the signal exists and the state is
  // empty when they start.
  useLayoutEffect(() => {
    const visit = new AbortController();
    signal.current = visit.signal;
    dispatch(createResetAction());
    return () => {
      // Aborting before the reset keeps a late position from filling the emptied state.
      visit.abort();
      dispatch(createResetAction());
    };
  }, [dispatch]);

  // Setting a problem stops the attempt; clearing it in retry makes this true again and asks anew.
  const needsPosition = !hasPosition && !deviceProblem;
  useEffect(() => {
    if (!needsPosition) return;
    const call = { via, signal: signal.current };
    const search = view === 'scene' ? changeInitialPosition : fetchArData;
    currentPosition({ timeout: POSITION_TIMEOUT, mustBePrecise: true }).then(
      (position) => call.signal?.aborted || dispatch(search(position, call)),
      (error) => {
        cwarn(error);
        setDeviceProblem(problemTexts.position[error instanceof PositionError ? error.reason : 'unavailable']);
      },
    );
  }, [needsPosition, view, via, dispatch]);

  const needsHeading = view === 'scene' && isOnTop && !hasDirection && !deviceProblem;
  useEffect(() => {
    if (!needsHeading) return;
    return watchHeading(
      (heading) => {
        // Reads the store directly, because another heading can come before the next render ends
        // the watch.
        const isFirst = branchOf(getState()).status.initial_direction === null;
        if (isFirst) dispatch(createChangeInitialDirectionAction(heading));
      },
      // Android pauses the sensors while it asks for the location permission, so until then silence is not an error.
      hasPosition ? () => setDeviceProblem(problemTexts.compass.silent) : undefined,
    );
  }, [needsHeading, hasPosition, branchOf, dispatch, getState]);

  return {
    /** What to tell the visitor when there is nothing to show. */
    problem: deviceProblem ?? (haveSearchesFailed ? problemTexts.search.all : undefined),
    onCameraFailure: (problem: CameraProblem) => setDeviceProblem(problemTexts.camera[problem]),
    // Without a position, clearing the problem restarts the request for it, and
    // repeatFailedSearches does nothing. With one, only the failed searches run again.
    retry: () => {
      setDeviceProblem(undefined);
      dispatch(repeatFailedSearches(branchOf(getState()), { via, signal: signal.current }));
    },
  };
}
