import { expect, test } from 'vitest';
import { featuresOnMap } from './fakes/map';
import { startPhone } from './phone';

test('the first-generation search shows homes on its map, the card of one, and its list', async () => {
  const phone = await startPhone({ pagePath: '/first' });
  const { advertisements } = phone.server.state;
  const { source, feature } = await phone.waitFor('a home on the map', () =>
    featuresOnMap(phone.views).findLast(({ feature }) => advertisements.has(feature.properties?.id)),
  );
  // The search tab writes this word with a blank.
  expect(phone.hasButton('فیلترها')).toBe(true);
  await phone.send(source, 'Press', { features: [feature] });
  await phone.see(new RegExp(`^کد آگهی.* ${feature.properties?.id}$`));
  await phone.wait(1000);

  await phone.press('فهرست', 'tab');
  await phone.press('مرتب سازی');
  await phone.press('قیمت از کم به زیاد', 'radio');
  await phone.see(/^کد آگهی/);
});
