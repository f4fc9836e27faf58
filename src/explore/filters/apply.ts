import { setFilterSetAt, setShowRequestBadge } from '../../core/session/actions';
import { dataAction } from '../../core/store/actions';
import type { StoreState, Thunk } from '../../core/store/store';
import type { FilterRecord } from '../types';
import { createChangeAdvertisementTypeIdsAction, createResetFiltersActions } from './actions';
import { initialState, type TemporaryFilterRecord } from './record';

export const CHANGE_SHAPE = 'ADVERTISEMENT_FILTERS_DATA_CHANGE_SHAPE';
const PERSIST_TEMPORARY_FILTERS = 'ADVERTISEMENT_FILTERS_DATA_PERSIST_TEMPORARY_FILTERS';

/** The area to search in: what the map shows, or what was drawn on it. */
export const createChangeShapeAction = dataAction<FilterRecord['shape']>(CHANGE_SHAPE);

export const setFilters = dataAction<Omit<FilterRecord, 'shape'>>(PERSIST_TEMPORARY_FILTERS);

export const temporaryFilters = ({ r }: StoreState) => r.advertisement.filters.temporary;

/** What a filters page holds, with its features in one list. */
export const joinProperties = ({
  advertisement_properties,
  appliance_properties,
  building_type_properties,
  special_amenities_properties,
  situation_type_properties,
  ...fields
}: TemporaryFilterRecord): Omit<FilterRecord, 'shape'> => ({
  ...fields,
  properties: [
    ...advertisement_properties,
    ...appliance_properties,
    ...building_type_properties,
    ...special_amenities_properties,
    ...situation_type_properties,
  ],
});

/** Copies the choices of the filters page into the search, which keeps its area. */
export const persistTemporaryFilters = (): Thunk => (dispatch, getState) => {
  dispatch(setFilters(joinProperties(temporaryFilters(getState()))));
};

// Lists the values in the order of the defaults, so that equal filters give equal texts.
const conditions = (filters: FilterRecord) =>
  JSON.stringify(Object.keys(initialState).map((key) => key !== 'shape' && filters[key as keyof FilterRecord]));

/** Whether the search has any condition beside its area. */
export const hasFilters = ({ r }: StoreState) => conditions(r.advertisement.filters.data) !== conditions(initialState);

const badgeDelay = 120_000;

/** Starts to search with the page's filters. Two minutes later the tab of requests offers to save them, if there are any. */
export const applyFilters = (): Thunk => (dispatch, getState) => {
  dispatch(persistTemporaryFilters());
  if (hasFilters(getState())) dispatch(setFilterSetAt(Date.now()));
  // The timer goes on when the page is closed.
  setTimeout(() => {
    if (hasFilters(getState())) dispatch(setShowRequestBadge(true));
  }, badgeDelay);
};

const SALE = 1;
const PRESALE = 3;

/** Choosing an advertisement type resets all other choices. */
export const chooseAdvertisementType =
  (id: number): Thunk =>
  (dispatch) => {
    dispatch(createResetFiltersActions());
    dispatch(createChangeAdvertisementTypeIdsAction(id === SALE ? [SALE, PRESALE] : [id]));
  };
