/*
 * Pulls the app's map and a bare one by the same path, and compares how many frames each shows.
 */
import { type Figure, sideBySide } from '../bench';
import { homesAround, openMap, pan, serveBareMap } from '../maps';

export const figure: Figure = {
  name: 'time of a frame while the map is pulled over 5,000 homes, beside a bare map with the same points',
  unit: 'times',
  limit: 1 / 0.9,
  async measure({ browser, app }) {
    const homes = await homesAround(app, 5000);
    const bare = await serveBareMap(app, homes);
    const [own, map] = await sideBySide(
      () =>
        openMap(browser, app, pan, (page) =>
          page.route('**/advertisement/filter*', (call) => call.fulfill({ json: homes })),
        ),
      () => openMap(browser, bare.address, pan),
    );
    bare.close();
    // More frames mean shorter ones, so the bare map's count is on top: 180 / 162 = 1.11, just the
    // limit.
    return { value: map / own, detail: `${own} frames in 3 s beside ${map}` };
  },
};
