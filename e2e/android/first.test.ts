/*
 * Opens the search page at /first on a phone and drives it from the map to a home's card and the
 * sorted list, then draws an area on a freshly started phone.
 */
import { expect, test } from 'vitest';
import { drawArea, pressMap, seeOnMap } from './mapSteps';
import { startPhone } from './phone';

test('the first-generation search shows homes on its map, the card of one, and its list', async () => {
  const phone = await startPhone({ pagePath: '/first' });
  const [{ head, feature }] = (await seeOnMap(phone, 'symbol')).marksInSight('symbol');
  // The search tab writes this word with a space.
  expect(phone.hasButton('فیلترها')).toBe(true);
  await pressMap(phone, head);
  await phone.see(new RegExp(`^کد آگهی.* ${feature.properties?.id}$`));
  await phone.wait(1000);

  await phone.press('فهرست', 'tab');
  await phone.press('مرتب سازی');
  await phone.press('قیمت از کم به زیاد', 'radio');
  await phone.see(/^کد آگهی/);
});

test('its map shows the area that a finger draws', async () => {
  const phone = await startPhone({ pagePath: '/first' });
  await seeOnMap(phone, 'symbol');
  await drawArea(phone);
  // The wait is the check: it returns once a fill layer holds a feature.
  await seeOnMap(phone, 'fill');
});
