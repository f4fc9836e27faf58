/*
 * Times first visits until homes appear, for the app and for a bare map in turn, and divides the
 * medians.
 */
import { type Figure, sideBySide } from '../bench';
import { homesAround, openMap, serveBareMap } from '../maps';

export const figure: Figure = {
  name: 'first visit to the first homes on the map, beside a bare map with the same points',
  unit: 'times',
  limit: 1.4,
  async measure({ browser, app }) {
    const bare = await serveBareMap(app, await homesAround(app));
    const timeOf = (address: string) => () => openMap(browser, address, async (_, shownAfter) => shownAfter);
    const [own, map] = await sideBySide(timeOf(app), timeOf(bare.address));
    // Closed after the last run, since every visit to the bare map loads its page from this
    // server.
    bare.close();
    return { value: own / map, detail: `${own.toFixed(0)} ms beside ${map.toFixed(0)} ms` };
  },
};
