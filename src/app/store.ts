import { configureStore } from '@reduxjs/toolkit';
import { persistStore, type SavedRecord } from '../core/store/persistence';
import { rootReducer } from './reducer';

// `httpRequest` holds abort controllers, which change outside the reducers. Slow checks give no warning: that depends
// on the machine, and tests check the warnings.
const immutableCheck = __DEV__ && { ignoredPaths: ['httpRequest'], warnAfter: Number.POSITIVE_INFINITY };

export const createStore = () =>
  configureStore({
    reducer: rootReducer,
    // Some branches hold functions.
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck }),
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
