import { type App, pressableRoles } from '../visit';
import type { Phone } from './phone';
import { MARKETPLACE } from './setup';

/** Drives the simulated phone through the interface that the tests in Chromium use too. */
export const appOn = (phone: Phone): App => ({
  dispatch: (action) => {
    phone.store.dispatch(action);
    return phone.wait();
  },
  state: async () => phone.store.getState(),
  follow: (path) => phone.restart(MARKETPLACE + path),
  press: (name) => phone.press(name, ...pressableRoles),
  type: (field, text) => phone.type(field, text),
  see: (text) => phone.see(text),
  hasButton: async (name) => phone.hasButton(name),
  face: (heading) => phone.face(heading),
  until: (what, condition) => phone.waitFor(what, condition),
});
