import { configure } from '@testing-library/dom';
import { localEnvironment } from './settings';

/** Before each file of unit tests: the settings that the local server knows. */
Object.assign(process.env, localEnvironment());

// Screens load when they are first opened, which takes a while on a busy machine.
configure({ asyncUtilTimeout: 45_000 });
