import { useLayoutEffect, useState } from 'react';
import { type Thunk, useAppStore } from '../../core/store/store';

type PageRequest = (agencyId: number, options: { page?: number }) => Thunk<Promise<unknown>>;

/** Loads a list of the agency that is on show when the screen opens, and keeps to it when another one is opened. */
export function useAgencyList(request: PageRequest) {
  const { dispatch, getState } = useAppStore();
  const [agency] = useState(() => getState().agency.view.agency);
  useLayoutEffect(() => {
    if (agency) dispatch(request(agency.id, {}));
  }, [agency, dispatch, request]);
  return { agency, load: (page?: number) => agency && dispatch(request(agency.id, { page })) };
}
