/*
 * Plays touches on a running phone and checks what moved: gallery pages, a zoomed picture, map
 * cards, a slider, a calendar and the page stack. Most drags go through pull, which starts at the
 * middle of a view and sends small moves through a Hand. The Hand gives the touch to JavaScript
 * until a scroller around the view takes it over. The tests then read offsets, boxes or the store,
 * and look views up again after a gesture, since their places change.
 */
import { describe, expect, test } from 'vitest';
import { createNavigate } from '../../src/core/navigation/actions';
import { createChangeAdvertisementTypeIdAction, createChangeEstateTypeIdAction } from '../../src/wizard/record/changes';
import { Hand } from './hand';
import { pressMap, seeOnMap } from './mapSteps';
import { type Phone, startPhone } from './phone';
import { type View, withDescendants } from './runtime/fabric';
import type { Point } from './runtime/layout';
import { nameOf } from './runtime/queries';
import { isScroller, isText, writtenText } from './runtime/views';
import { MARKETPLACE } from './setup';

const PRESALE = 3;

const carousel = (phone: Phone, label: string) =>
  phone.waitFor(label, () => phone.views.find((view) => isScroller(view) && nameOf(view) === label));

const offsetOf = (phone: Phone, scroller: View) => phone.runtime.fabric.layout.offsetOf(scroller);

function middleOf(phone: Phone, view: View): Point {
  const { x, y, width, height } = phone.boxOf(view);
  return { x: x + width / 2, y: y + height / 2 };
}

/** Moves one finger from the middle of a view, in steps of 5 dp at most, and doesn't lift it. */
async function pull(phone: Phone, view: View, by: Partial<Point>) {
  // The start is read once, so the finger's path stays the same even if the view moves along with
  // it.
  const { x, y } = middleOf(phone, view);
  const hand = new Hand(phone, view);
  await hand.down({ x, y });
  // A pull by 6 and -40 is 40.4 dp long and takes 9 steps. Small steps matter because a scroller
  // takes over at the first move beyond its slop, and what the finger did before that is not
  // scrolled.
  const steps = Math.ceil(Math.hypot(by.x ?? 0, by.y ?? 0) / 5);
  for (let step = 1; step <= steps; step++) {
    await phone.wait(16);
    await hand.move({ x: x + ((by.x ?? 0) * step) / steps, y: y + ((by.y ?? 0) * step) / steps });
  }
  // The finger is still down, so the caller can check the state in the middle of a drag before
  // up() makes a scroller snap.
  return hand;
}

describe('the gallery', () => {
  async function openGallery() {
    const phone = await startPhone();
    await phone.restart(`${MARKETPLACE}/fa/listing/1001`);
    await phone.press('تصویر ملک');
    await phone.see(/^1 \/ \d+$/);
    const pages = await carousel(phone, 'تصاویر ملک');
    // The path of a view starts with the view itself, so the slice keeps just the scroller, and
    // the search finds the first picture inside it. It is a function because zooming and scrolling
    // change the picture's box.
    const picture = () =>
      withDescendants(phone.runtime.fabric.layout.pathOf(pages).slice(0, 1)).find(
        ({ name }) => name === 'RCTImageView',
      )!;
    return { phone, pages, picture };
  }

  test('follows the finger past the middle of a page, and stops on the next one', async () => {
    const { phone, pages, picture } = await openGallery();
    const hand = await pull(phone, picture(), { x: 250 });
    // The 250 dp are 50 steps of 5. The first stays within the slop of 8, and the second, at 10,
    // lets the scroller take over and scroll by that step. So 49 steps count, which makes 245.
    expect(offsetOf(phone, pages).x).toBeCloseTo(245);
    await hand.up();
    // 245 is past 180, the middle of a page 360 wide, so lifting the finger snaps forward and not
    // back to 0.
    expect(offsetOf(phone, pages).x).toBe(360);
    await phone.see(/^2 \/ \d+$/);
  });

  test('does not scroll while two fingers zoom a picture, and can be scrolled again afterwards', async () => {
    const { phone, pages, picture } = await openGallery();
    const { y } = middleOf(phone, picture());
    const hand = new Hand(phone, picture());
    await hand.down({ x: 100, y });
    await hand.down({ x: 260, y });
    // The fingers start 160 dp apart, close to 80 and open to 160 again. The first one strays up
    // to 40 dp from its start, far beyond the slop, so the gallery would scroll if nothing held it
    // back.
    for (const apart of [120, 80, 160]) await hand.move({ x: 180 - apart / 2, y }, { x: 180 + apart / 2, y });
    await phone.wait(100);
    // Twice the width of 360, as 160 / 80 is 2: the zoom counts from the narrowest spread, not
    // from the first one.
    expect(phone.boxOf(picture()).width).toBeCloseTo(720);
    // Going from 160 dp apart to 40 and then 30 would shrink the picture below its page, but it
    // has to end at its whole width.
    await hand.move({ x: 160, y }, { x: 200, y });
    await hand.move({ x: 170, y }, { x: 200, y });
    await hand.up();
    await phone.wait(100);
    expect([phone.boxOf(picture()).width, offsetOf(phone, pages).x]).toEqual([360, 0]);

    await (await pull(phone, picture(), { x: 250 })).up();
    await phone.see(/^2 \/ \d+$/);
  });

  test('zooms in on the place of a double tap, even if the finger moves a little', async () => {
    const { phone, picture } = await openGallery();
    const whole = phone.boxOf(picture());
    const place = { x: 100, y: 250 };
    for (const _ of ['first', 'second']) {
      const hand = new Hand(phone, picture());
      await hand.down(place);
      // One dp is less than the slop, so this still counts as a tap and the scroller leaves it
      // alone.
      await hand.move({ x: place.x + 1, y: place.y });
      await hand.move(place);
      await hand.up();
      await phone.wait(100);
    }
    await phone.wait(200);
    const zoomed = phone.boxOf(picture());
    expect(zoomed.width).toBeCloseTo(2.5 * whole.width);
    // The touched point stays under the finger. For a picture that began at x 0, the left edge
    // goes to -150, because 100 + 150 is 2.5 * 100.
    expect(place.x - zoomed.x).toBeCloseTo(2.5 * (place.x - whole.x));
    expect(place.y - zoomed.y).toBeCloseTo(2.5 * (place.y - whole.y));
  });
});

test('the card of a pin that is pressed while another is open comes to the middle', async () => {
  const phone = await startPhone();
  const pins = (await seeOnMap(phone, 'symbol')).marksInSight('symbol');
  for (const { head } of [pins[0], pins[5]]) {
    await pressMap(phone, head);
    // Gives the card time to open and the list time to come to rest, so that the second press
    // finds the first card open and the offset is final.
    await phone.wait(1000);
  }
  const cards = await carousel(phone, 'آگهی ها');
  expect(offsetOf(phone, cards).x).toBeCloseTo((cards.props.snapToOffsets as number[])[2]);
});

test('a slider follows a horizontal drag, also with the keyboard open, and a vertical drag scrolls its page', async () => {
  const phone = await startPhone();
  await phone.press(/^فیلتر/);
  const thumb = () => phone.find(/./, 'slider', 'adjustable');
  await phone.scrollIntoSight(await thumb());
  const page = phone.runtime.fabric.layout.pathOf(await thumb()).find(isScroller)!;
  const { x } = middleOf(phone, await thumb());

  const scrolled = offsetOf(phone, page).y;
  // The finger goes up by 40 dp but sideways by 6, which is within the slop, so the page takes the
  // touch at the second step and the thumb keeps its x.
  await (await pull(phone, await thumb(), { x: 6, y: -40 })).up();
  expect(offsetOf(phone, page).y).toBeGreaterThan(scrolled);
  expect(middleOf(phone, await thumb()).x).toBe(x);

  phone.runtime.keyboard.focus(await phone.find(/./, 'textbox'));
  // The 30 dp downwards would be enough for the page to take over. That would happen at the sixth
  // of 21 steps, so the slider has to claim the touch before then.
  await (await pull(phone, await thumb(), { x: 100, y: 30 })).up();
  await phone.wait(500);
  expect(middleOf(phone, await thumb()).x).toBeGreaterThan(x + 50);
});

test('the calendar changes its month at a swipe that starts beside the days', async () => {
  const phone = await startPhone();
  await phone.signIn(2);
  // The types go into the store before the step opens, in place of filling in the earlier steps by
  // hand.
  phone.store.dispatch(createChangeAdvertisementTypeIdAction(PRESALE));
  phone.store.dispatch(createChangeEstateTypeIdAction(1));
  phone.store.dispatch(createNavigate('AddAdvertisementSixthStep'));
  await phone.press(/زمان تحویل/);
  // Finds the calendar's title by its form, a name without digits and a year of four digits.
  const month = () => phone.views.find((view) => isText(view) && /^\D+ \d{4}$/.test(writtenText(view)))!;
  const first = writtenText(month());
  await (await pull(phone, month(), { x: 80 })).up();
  expect(writtenText(month())).not.toBe(first);
});

test('quick taps on the back arrow each close a page, but a double tap closes only one', async () => {
  const phone = await startPhone();
  await phone.signIn(2);
  const depth = () => phone.store.getState().nav.index;
  const start = depth();
  const tapBack = async (pause: number) => {
    await phone.tap('بازگشت');
    await phone.wait(pause);
    // Counts the pages that are still open above the one the test started on.
    return depth() - start;
  };
  const pages = ['UpdateEmail', 'UpdatePhoneNumber', 'UpdateEmail', 'UpdatePhoneNumber', 'UpdateEmail'] as const;
  for (const name of pages) {
    phone.store.dispatch(createNavigate(name));
    await phone.wait();
  }
  // Array elements are awaited in order, so the second tap comes 120 ms after the first and must
  // leave the depth at 4. The pause of 1000 ms then separates this double tap from the quick taps
  // below.
  expect([await tapBack(120), await tapBack(1000)]).toEqual([4, 4]);
  expect([await tapBack(350), await tapBack(350), await tapBack(350), await tapBack(350)]).toEqual([3, 2, 1, 0]);
});
