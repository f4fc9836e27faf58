import { createNavigationGoBack, createNavigationResetToHome } from '../../core/navigation/actions';
import type { Str } from '../../reference/values';

/** Closes the screen on which a change began, and all above it. Without its key, returns to the home tabs. */
export const closeFrom = (navigation_key: Str) =>
  navigation_key === null ? createNavigationResetToHome() : createNavigationGoBack(navigation_key);
