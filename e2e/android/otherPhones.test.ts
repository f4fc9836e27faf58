import { expect, test } from 'vitest';
import { sliderData } from '../../src/reference/slides';
import { startPhone } from './phone';
import { isField, isText, writtenText } from './runtime/views';

test('on Android 8, which draws no shadows, the search box has a border', async () => {
  const phone = await startPhone({ apiLevel: 26 });
  await phone.press(/^انتخاب محدوده/);
  const field = await phone.waitFor('the search box', () => phone.views.find(isField));
  const around = phone.runtime.fabric.layout.pathOf(field).slice(0, 3);
  expect(around.some(({ props }) => props.outlineWidth)).toBe(true);
  phone.inspect();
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
