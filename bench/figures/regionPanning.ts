import type { Page } from 'playwright-core';
import { press, signIn } from '../../e2e/steps';
import { type Figure, sideBySide } from '../bench';
import { openMap, pan, serveBareLayer } from '../maps';
import { madeUpRegions } from '../regions';

const regions = madeUpRegions(16, 25);

async function panWhenSettled(page: Page) {
  // The map has come to rest, and has drawn the answer to that.
  await page.waitForTimeout(4000);
  return pan(page);
}

async function panRegionMap(page: Page) {
  await page.route('**/region/find-by-polygon*', (call) => call.fulfill({ json: { data: regions } }));
  await signIn(page, 3);
  await press(page, 'ثبت نام مشاورین املاک');
  await press(page, 'ثبت نام مشاور');
  await press(page, /انتخاب محدوده های فعالیت/);
  await page.getByText(`${regions.length} محله`).waitFor();
  return panWhenSettled(page);
}

export const figure: Figure = {
  name: 'time of a frame while the region map is pulled over 400 outlines, beside a bare map with the same outlines',
  unit: 'times',
  limit: 1 / 0.9,
  async measure({ browser, app }) {
    const outlines = regions.map((region) => region.bounds_polygon);
    const bare = await serveBareLayer(app, outlines, {
      type: 'line',
      paint: { 'line-color': '#1FB6FF', 'line-width': 2 },
    });
    const [own, map] = await sideBySide(
      () => openMap(browser, app, panRegionMap),
      () => openMap(browser, bare.address, panWhenSettled),
    );
    bare.close();
    return { value: map / own, detail: `${own} frames in 3 s beside ${map}` };
  },
};
