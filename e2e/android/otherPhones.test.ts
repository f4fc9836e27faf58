/*
 * Runs the app on phones that differ from the usual one in Android version, font size or screen.
 * Each test passes the difference to startPhone, brings a screen into sight and measures the views
 * themselves: their props, their boxes and the gaps between them. The sizes come from the
 * simulated layout, so an expected value often has to include the font scale.
 */
import { expect, test } from 'vitest';
import { createNavigate } from '../../src/core/navigation/actions';
import { sliderData } from '../../src/reference/slides';
import { startPhone } from './phone';
import { FRAME } from './runtime/clock';
import { SMALLEST_SCREEN } from './runtime/device';
import type { View } from './runtime/fabric';
import { isField, isPicture, isText, writtenText } from './runtime/views';

test('on Android 8, which draws no shadows, the search box has a border', async () => {
  const phone = await startPhone({ apiLevel: 26 });
  await phone.press(/^انتخاب محدوده/);
  const field = await phone.waitFor('the search box', () => phone.views.find(isField));
  // The border may belong to the field or to a box close around it, so three views of the path are
  // searched.
  const around = phone.runtime.fabric.layout.pathOf(field).slice(0, 3);
  expect(around.some(({ props }) => props.outlineWidth)).toBe(true);
  // A touch inspects the layout before it acts, but nothing is touched after the search box has
  // appeared, so the check is made here.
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
  // The first pattern fits a text that holds both deposit and rent, the second one that begins
  // with a plain amount. Each takes the first such text in sight.
  expect(await sizeOf(/^رهن:.+اجاره:/)).toBe(await sizeOf(/^[\d,]+\u00a0تومان/));
});

test('on Android 9 a user is still signed in after a restart', async () => {
  const phone = await startPhone({ apiLevel: 28 });
  await phone.signIn(2);
  // The restart builds a new runtime on the same device, so the sign-in must come from what the
  // app has stored there.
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
  // The line height must already make up for the limit. At a scale of 2 the letters grow only 1.3
  // times, so the prop has to be 15.6, since 15.6 * 2 = 24 * 1.3 = 31.2.
  expect(Number(props.lineHeight) * fontScale).toBeCloseTo(24 * growth);
});

test('on the smallest phone no picture lies over the title of a page of the sign-in', async () => {
  const phone = await startPhone({ screen: SMALLEST_SCREEN });
  const bottomOf = (view: View) => phone.boxOf(view).y + phone.boxOf(view).height;
  /** The space between the title and the picture below it. The one in the background is as wide as the screen. */
  const spaceUnder = async (title: string) => {
    // The button that leads to the first page bears the same words as its title, so the role has
    // to tell them apart.
    const heading = await phone.waitFor(title, () =>
      phone.views.find((view) => view.props.role === 'heading' && writtenText(view) === title),
    );
    // The boxes are measured without the keyboard, one frame after it has gone.
    phone.runtime.keyboard.blur();
    await phone.wait(FRAME);
    const pictures = phone.views.filter((view) => isPicture(view) && phone.boxOf(view).width < SMALLEST_SCREEN.width);
    // A picture that overlaps the title gives a negative number, and one that touches it gives 0.
    // Both fail the checks below.
    return phone.boxOf(pictures[0]).y - bottomOf(heading);
  };
  await phone.press('پروفایل', 'tab');
  await phone.press('ورود به حساب کاربری');
  expect(await spaceUnder('ورود به حساب کاربری')).toBeGreaterThan(0);
  await phone.type('شماره موبایل', '09120000002');
  await phone.press('ورود با دریافت کد');
  expect(await spaceUnder('تایید شماره موبایل')).toBeGreaterThan(0);
});

test('with the largest font the facts of a request take a second line, and stand apart', async () => {
  const phone = await startPhone({ fontScale: 2 });
  await phone.signIn(2);
  await phone.press(/^درخواست/, 'tab');
  const factOf = (text: string) =>
    phone.waitFor(text, () => phone.views.find((view) => isText(view) && writtenText(view) === text));
  const [rooms, area] = [await factOf('با هر تعداد اتاق'), await factOf('50 - 190 متری')];
  // One factor is the font scale, the other the two lines: a line height of 20 would give a box of
  // 80.
  expect(phone.boxOf(rooms).height).toBeCloseTo(2 * 2 * Number(rooms.props.lineHeight));
  // The gap runs from the right edge of the area to the left edge of the rooms, which stand to its
  // right.
  expect(phone.boxOf(rooms).x - phone.boxOf(area).x - phone.boxOf(area).width).toBeGreaterThan(3);
});
