import { expect, test } from 'vitest';
import { createNavigate } from '../../src/core/navigation/actions';
import { sliderData } from '../../src/reference/slides';
import { startPhone } from './phone';
import { SMALLEST_SCREEN } from './runtime/device';
import type { View } from './runtime/fabric';
import { isField, isText, writtenText } from './runtime/views';

test('on Android 8, which draws no shadows, the search box has a border', async () => {
  const phone = await startPhone({ apiLevel: 26 });
  await phone.press(/^انتخاب محدوده/);
  const field = await phone.waitFor('the search box', () => phone.views.find(isField));
  const around = phone.runtime.fabric.layout.pathOf(field).slice(0, 3);
  expect(around.some(({ props }) => props.outlineWidth)).toBe(true);
  phone.inspect();
});

test('with the largest font a deposit and a rent are as large as other prices', async () => {
  const phone = await startPhone({ fontScale: 2, screen: SMALLEST_SCREEN });
  await phone.signIn(3);
  phone.store.dispatch(createNavigate('MyAdvertisements'));
  const sizeOf = async (price: RegExp) => {
    const isPrice = (view: View) => isText(view) && price.test(writtenText(view));
    return (await phone.waitFor(`the price ${price}`, () => phone.views.find(isPrice))).props.fontSize;
  };
  expect(await sizeOf(/^رهن:.+اجاره:/)).toBe(await sizeOf(/^[\d,]+\u00a0تومان/));
});

test('on Android 9 a user is still signed in after a restart', async () => {
  const phone = await startPhone({ apiLevel: 28 });
  await phone.signIn(2);
  await phone.restart();
  await phone.press(/^پروفایل/, 'tab');
  await phone.see('سارا رضایی');
});

test.each([
  [1, 1],
  [1.3, 1.3],
  [2, 1.3],
])('with a font size of %d, letters and lines both grow %d times', async (fontScale, growth) => {
  const phone = await startPhone({ fontScale });
  await phone.press('پروفایل', 'tab');
  const { props } = await phone.waitFor('the first slide', () =>
    phone.views.find((view) => isText(view) && writtenText(view) === sliderData[0].desc),
  );
  // In `TextAttributeProps.kt` the limit applies only to the font size, not to the line height.
  expect(Math.min(fontScale, Number(props.maxFontSizeMultiplier))).toBe(growth);
  expect(Number(props.lineHeight) * fontScale).toBeCloseTo(24 * growth);
});
