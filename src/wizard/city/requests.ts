import { serverRequest } from '../../core/http/request';
import { loadRegionTypes } from '../../core/store/regions';

export interface RegionQuestion {
  name: string;
  parentId: number | null;
  page: number;
}

/** Searches the regions of a city, or all of them. The signal aborts the request. */
export const requestLoadRegions = ({ name, parentId, page }: RegionQuestion, signal?: AbortSignal) =>
  serverRequest({
    method: 'get',
    path: '/api/region',
    params: { parent_name: true, parent_id: parentId, name, page, window_size: 100 },
    types: loadRegionTypes,
    isPublic: true,
    signal,
  });
