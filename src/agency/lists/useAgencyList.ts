import { useLayoutEffect, useState } from 'react';
import { type Thunk, useAppStore } from '../../core/store/store';

type PageRequest = (agencyId: number, options: { page?: number }) => Thunk<Promise<unknown>>;

/** Asks for the first page of a list of the agency on show. The list stays that agency's, whichever is opened later. */
export function useAgencyList(request: PageRequest) {
  const { dispatch, getState } = useAppStore();
  const [agency] = useState(() => getState().agency.view.agency);
  useLayoutEffect(() => {
    if (agency) dispatch(request(agency.id, {}));
  }, [agency, dispatch, request]);
  return { agency, load: (page?: number) => agency && dispatch(request(agency.id, { page })) };
}
