import { configureStore } from '@reduxjs/toolkit';
import { persistStore, type SavedRecord } from '../core/store/persistence';
import { rootReducer } from './reducer';

export const createStore = () =>
  configureStore({
    reducer: rootReducer,
    // Some branches hold functions, and that of the server calls abort handles, which change by themselves.
    middleware: (defaults) =>
      defaults({ serializableCheck: false, immutableCheck: __DEV__ && { ignoredPaths: ['httpRequest'] } }),
  });

const savedRecords: SavedRecord[] = [
  {
    name: 'root',
    branches: { public: [], app_gate: [], apiClient: ['http'], r: ['http', 'ar'], globalModal: [] },
    upgrades: [],
  },
  { name: 'auth', branches: { auth: ['isFetching', 'advertisements', 'userAlerts'] }, upgrades: [] },
];

export const restore = (store: ReturnType<typeof createStore>) => persistStore(store, savedRecords);
