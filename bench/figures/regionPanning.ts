/*
 * Pulls the app's region map and a bare map with the same regions, and compares their frames. The
 * bare map gets its outlines and names as two sources, with the names drawn by the app's own layer
 * definitions. Both maps rest before they are pulled.
 */
import type { Page } from 'playwright-core';
import { press, signIn } from '../../e2e/steps';
import { BUBBLE } from '../../src/platform/map/layers/bubbles/sizes';
import { markLayers, marksToGeoJson } from '../../src/platform/map/layers/layers';
import { type Figure, sideBySide } from '../bench';
import { collectionOf, openMap, pan, serveBareLayers } from '../maps';
import { madeUpRegions } from '../regions';

const regions = madeUpRegions(16, 25);

/**
 * `openMap` waits for coloured pixels, and this blue passes its test as the violet of homes does:
 * 255 is over 200, and 255 - 182 = 73 is over 50.
 */
const blue = '#1FB6FF';
const outlines = {
  data: collectionOf(regions.map((region) => region.bounds_polygon)),
  looks: [{ type: 'line', paint: { 'line-color': blue, 'line-width': 2 } }],
};
/**
 * Depends on the order in which `markLayers` returns its layers: the first and the third are
 * taken, the second is skipped.
 */
const [dots, , bubblesWhereThereIsRoom] = markLayers();
const names = {
  data: marksToGeoJson(
    regions.map(
      ({
        id,
        name,
        center_point: {
          coordinates: [longitude, latitude],
        },
      }) => ({
        id,
        point: { longitude, latitude },
        look: { text: name, color: '#FFFFFF', textColor: '#2E3440', dot: blue },
      }),
    ),
    { image: String, bubble: () => BUBBLE },
  ),
  looks: [dots, bubblesWhereThereIsRoom],
};

async function panWhenSettled(page: Page) {
  // Time for the map to draw what it fetches when it has stopped moving.
  await page.waitForTimeout(4000);
  return pan(page);
}

/**
 * Starts from the search map, where `openMap` has already seen homes. The made-up answer is set
 * before the steps that lead to the region map.
 */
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
  name: 'time of a frame while the region map is pulled over 400 outlines, beside a bare map with the same outlines and names',
  unit: 'times',
  limit: 1 / 0.9,
  async measure({ browser, app }) {
    const bare = await serveBareLayers(app, [outlines, names]);
    const [own, map] = await sideBySide(
      () => openMap(browser, app, panRegionMap),
      () => openMap(browser, bare.address, panWhenSettled),
    );
    bare.close();
    return { value: map / own, detail: `${own} frames in 3 s beside ${map}` };
  },
};
