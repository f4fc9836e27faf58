import { localEnvironment } from './settings';

/** Before each file of unit tests: the settings that the local server knows. */
Object.assign(process.env, localEnvironment());
