/*
 * Plays whole visits through the real store and screens, with a scripted server, camera, position
 * and compass. Most tests press the camera button, send orientation events until the calibration
 * ends, and then read the distances from the labels of the visible cards. The helpers share the
 * camera counter, the camera error and the server answers, which are set afresh before each test.
 */
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { AdvertisementItem } from '../advertisement/types';
import { createNavigate, createNavigationGoBack } from '../core/navigation/actions';
import ViewAdvertisements from '../explore/ViewAdvertisements';
import { captureView } from '../platform/ar/capture';
import { showAlert } from '../platform/notifications/alerts';
import { currentPosition, PositionError } from '../platform/sensors/position';
import { openLink } from '../platform/sharing/links';
import { notJson } from '../testing/faults';
import { home } from '../testing/homes';
import { press, renderStack } from '../testing/screens';
import { type Session, startSession } from '../testing/session';

vi.mock('../platform/map/Map', () => ({ MapView: () => null }));
vi.mock('../platform/map/preload', () => ({ preloadMap: () => {} }));
vi.mock('../kit/pictures/Animation', () => ({ Animation: () => null }));
vi.mock('../platform/ar/capture');
vi.mock('../platform/notifications/alerts');
vi.mock('../platform/sharing/links');
// Keeps the real PositionError, since useVisit tests for that class to choose its message.
vi.mock('../platform/sensors/position', async (original) => ({ ...(await original()), currentPosition: vi.fn() }));

const HOMES = 'POST /api/advertisement/filter';
const AGENCIES = 'POST /api/agency/filter';
const CALIBRATING = /^جهت بهینه سازی/;
const here = { latitude: 35.7, longitude: 51.4, altitude: null, accuracy: 10 };

/**
 * Turns metres into degrees of latitude: 100 metres adds about 0.0009. The longitude stays the
 * same, so everything lies due north, straight ahead at heading 0.
 */
const at = (metresNorth: number) => ({
  type: 'Point' as const,
  coordinates: [here.longitude, here.latitude + metresNorth / 111_319] as [number, number],
});
const typeIds = { sale: 1, rent: 2, presale: 3 };
/**
 * A null distance makes a home without a place.
 */
const homeAt = (id: number, title: keyof typeof typeIds, metresNorth: number | null): AdvertisementItem =>
  home(title, {
    id,
    advertisement_type: { id: typeIds[title], title },
    estate: { location: metresNorth === null ? null : at(metresNorth), elevation: 1230 },
  });
const homes = [homeAt(1001, 'sale', 100), homeAt(1002, 'rent', 200), homeAt(1003, 'presale', 300)];
const agency = { id: 101, name: 'نیک', location: at(150), logo_path: null };

let session: Session;
/**
 * Camera streams opened and not yet stopped.
 */
let camerasRunning: number;
/**
 * The name of the DOMException with which the camera fails, or null when it works.
 */
let cameraError: string | null;
/**
 * For each call, the function that ends its present scripted answer.
 */
let answers: Record<string, () => void>;

function answer(call: string, data: object[]) {
  // Ends the earlier answer first, so that the new one takes its place.
  answers[call]?.();
  answers[call] = session.server.fail(call, { body: { current_page: 1, data } });
}

/** An upright phone; without `beta` and `gamma`, one that has only a compass. */
const face = (heading: number | null, tilt: object = { beta: 90, gamma: 0 }) =>
  act(() => {
    // alpha grows counterclockwise while a heading grows clockwise, so heading 90 becomes alpha
    // 270. A null heading stands for a phone without a compass.
    const angles = { absolute: true, alpha: heading === null ? null : 360 - heading, ...tilt };
    window.dispatchEvent(Object.assign(new Event('deviceorientation'), angles));
  });
const noTilt = { beta: null, gamma: null };

async function pressCameraButton(heading: number | null = 0, tilt?: object) {
  await press('دوربین');
  face(heading, tilt);
}

/** Gives the first heading, and the same once more as the first reading of the calibration. */
async function reachCalibration(heading = 0) {
  // The page starts listening only after some asynchronous steps, so the reading is repeated until
  // the calibration shows.
  await waitFor(() => {
    face(heading);
    screen.getByText(CALIBRATING);
  });
  face(heading);
}

/**
 * Alternates between 170 and 190, so that each reading differs from the one before by far more
 * than a degree.
 */
function shake(readings: number) {
  for (let reading = 1; reading <= readings; reading++) face(reading % 2 ? 170 : 190);
}

/**
 * One reading from reachCalibration and eleven from shake make the twelve that end the
 * calibration. The last one turns the phone north, towards the homes.
 */
async function enter(firstHeading = 0) {
  await pressCameraButton();
  await reachCalibration(firstHeading);
  shake(11);
  face(0);
}

/**
 * Takes the number at the end of each card's label, in document order, which the tests expect to
 * run from far to near.
 */
const distancesInSight = () =>
  screen
    .queryAllByRole('button', { name: /فاصله از شما/ })
    .map((card) => Number(card.ariaLabel!.match(/(\d+) متر$/)![1]));
/**
 * Without arguments, waits until no card is in sight.
 */
const expectInSight = (...distances: number[]) => waitFor(() => expect(distancesInSight()).toEqual(distances));

async function chooseType(label: string) {
  await press('فیلتر');
  await press(label, 'checkbox');
  await press('تایید');
}

// jsdom has no layout.
vi.stubGlobal('screen', {});
vi.stubGlobal(
  'ResizeObserver',
  class {
    constructor(private report: (entries: object[]) => void) {}
    /**
     * Reports once, as soon as an element is observed, since no layout would ever trigger it.
     */
    observe = (target: Element) => this.report([{ target }]);
    unobserve() {}
  },
);
// Gives every element the size of a phone screen.
Object.defineProperties(HTMLElement.prototype, { offsetWidth: { value: 390 }, offsetHeight: { value: 780 } });

/**
 * Stopping the track lowers the counter again, so the tests can see whether a camera was left on.
 */
const getUserMedia = async () => {
  if (cameraError) throw new DOMException('', cameraError);
  camerasRunning++;
  return { getTracks: () => [{ stop: () => camerasRunning-- }] };
};
Object.assign(navigator, { mediaDevices: { getUserMedia } });

beforeEach(async () => {
  vi.clearAllMocks();
  vi.mocked(currentPosition).mockResolvedValue(here);
  vi.mocked(captureView).mockResolvedValue('card.png');
  [camerasRunning, cameraError, answers] = [0, null, {}];
  session = startSession();
  answer(HOMES, homes);
  answer(AGENCIES, [agency]);
  renderStack(session.store, <ViewAdvertisements />);
  // Vitest runs the returned function after each test, so a visit that leaves a camera on fails
  // its test.
  return () => waitFor(() => expect(camerasRunning).toBe(0));
});

describe('the button on the map', () => {
  test.each([
    ['compass', null, null, 'قطب\u200cنمای دستگاه پیدا نشد.'],
    ['camera', 0, 'NotFoundError', 'دوربین دستگاه پیدا نشد.'],
  ])('says that the phone has no %s, and offers the guide', async (_, heading, error, title) => {
    cameraError = error;
    await pressCameraButton(heading);
    await screen.findByText(title);
    await press('راهنمایی');
    expect(openLink).toHaveBeenCalledWith(expect.stringMatching(/\/pages\/ar-guide\.html$/));
    await press('متوجه شدم');
    await waitFor(() => expect(screen.queryByText(title)).toBeNull());
  });

  test('stays on the map when the camera is refused, and says where to allow it', async () => {
    cameraError = 'NotAllowedError';
    await pressCameraButton();
    await waitFor(() => expect(showAlert).toHaveBeenCalledWith(expect.stringContaining('دسترسی به دوربین')));
    // The camera is tried before the position is asked for, so a refusal ends the attempt there.
    expect(currentPosition).not.toHaveBeenCalled();
  });
});

describe('the scene', () => {
  test('the twelfth reading shows the cards; a change of less than a degree does not count', async () => {
    await pressCameraButton();
    await reachCalibration();
    // With the first reading from reachCalibration this makes ten, and the next line makes eleven.
    shake(9);
    face(0);
    face(0.5);
    // Going from 0.5 to 359.6 is a turn of 0.9 degrees across north, not of 359.1.
    face(359.6);
    expect([screen.queryByText(CALIBRATING), distancesInSight()]).toEqual([expect.anything(), []]);
    // Two degrees is enough to count, and this is the twelfth reading.
    face(2);
    expect(screen.queryByText(CALIBRATING)).toBeNull();
    await expectInSight(300, 200, 100);
    // The expected array has one element, so a second search for agencies would fail here.
    expect(session.server.sent(AGENCIES)).toMatchObject([{ query: '', body: { shape: { type: 'Polygon' } } }]);
  });

  test('a poor first heading does not turn the scene', async () => {
    await enter(120);
    await expectInSight(300, 200, 100);
    // The cards stay in the north although the first heading was 120, so turning there loses them
    // from sight.
    face(120);
    await expectInSight();
  });

  test('the filter shows the chosen types, drops an unconfirmed choice, and ignores agencies', async () => {
    await enter();
    await chooseType('فروش');
    await expectInSight(100);
    await press('فیلتر');
    await press('اجاره', 'checkbox');
    // Escape closes the filter without confirming, so the tick at rent must be gone when it opens
    // again.
    await userEvent.keyboard('{Escape}');
    await press('مشاور (1)', 'radio');
    // The filter still holds sale, yet the agency at 150 metres shows.
    await expectInSight(150);
    expect(screen.queryByRole('button', { name: 'فیلتر' })).toBeNull();
    // The count follows the filter: one of the three homes is for sale.
    await press('آگهی (1)', 'radio');
    await press('فیلتر');
    screen.getByRole('checkbox', { name: 'اجاره', checked: false });
  });

  test('the camera stops while the page of a tapped home is open, and the scene is the same afterwards', async () => {
    await enter();
    await press(/100 متر/);
    await waitFor(() => expect(session.screens()).toEqual(['Home', 'AdvertisementProfile']));
    await waitFor(() => expect(camerasRunning).toBe(0));
    act(() => void session.store.dispatch(createNavigationGoBack()));
    // The calibration is kept in the store, so a single reading is enough to show the cards again.
    face(0);
    await expectInSight(300, 200, 100);
    expect(camerasRunning).toBe(1);
  });

  test.each(['position', 'search'])('the result of a %s that comes after the visit is not stored', async (late) => {
    const empty = session.store.getState().r.ar;
    // Holds back the answer about the homes until release is called.
    let release = session.server.hold(HOMES);
    if (late === 'position') {
      // In the position case the server answers freely, and release resolves the position instead.
      release();
      vi.mocked(currentPosition).mockReturnValue(new Promise((resolve) => (release = () => resolve(here))));
    }
    await pressCameraButton();
    await screen.findByText('در حال بارگذاری');
    await press('بستن');
    await act(async () => release());
    await act(session.server.answered);
    // The two copies of the branch must both equal the state from before the visit.
    expect([session.store.getState().r.ar, session.store.getState().augmented]).toEqual([empty, empty]);
  });

  test('a refused position and failed searches each show a message with a retry', async () => {
    vi.mocked(currentPosition).mockRejectedValueOnce(new PositionError('denied'));
    await pressCameraButton();
    await screen.findByText(/دسترسی به موقعیت مکانی/);
    // Lifts the normal answers, so that the faults below take effect.
    for (const end of Object.values(answers)) end();
    // The homes fail once and the agencies twice. The first retry therefore ends with both failed,
    // the second with only the agencies failed, and the third with neither.
    session.server.fail(HOMES, 'offline', 1);
    session.server.fail(AGENCIES, notJson, 2);
    answer(HOMES, homes);
    answer(AGENCIES, [agency]);
    await press('تلاش مجدد');
    await screen.findByText(/^املاک و مشاورین اطراف دریافت نشد/);
    await press('تلاش مجدد');
    await reachCalibration();
    shake(11);
    face(0);
    await expectInSight(300, 200, 100);

    screen.getByText('مشاورین اطراف دریافت نشد.');
    await press('تلاش مجدد');
    await screen.findByRole('radio', { name: 'مشاور (1)' });
    screen.getByRole('radio', { name: 'آگهی (3)' });
    // The failed search and its repeat; the last retry asked for the agencies alone.
    expect(session.server.sent(HOMES)).toHaveLength(2);
  });

  test('a camera that another app is using shows a message with a retry', async () => {
    await pressCameraButton();
    // By now the camera check on the map has passed, so the error set next strikes the visit
    // itself.
    await waitFor(() => expect(currentPosition).toHaveBeenCalled());
    cameraError = 'NotReadableError';
    await waitFor(() => {
      face(0);
      screen.getByText(/^دوربین باز نشد/);
    });
    cameraError = null;
    await press('تلاش مجدد');
    await waitFor(() => expect(camerasRunning).toBe(1));
  });
});

describe('with only a compass', () => {
  // Sends the reading again on each attempt, because the camera view appears only once the cards
  // are pictured.
  const expectAhead = (...distances: number[]) =>
    waitFor(() => {
      face(0, noTilt);
      expect(distancesInSight()).toEqual(distances);
    });

  test('homes and agencies show together, without those that have no place or picture; a tap replaces the view', async () => {
    // Adds the second home again and a home without a place; neither may add a card.
    answer(HOMES, [...homes, homes[1], homeAt(1004, 'sale', null)]);
    vi.mocked(captureView).mockImplementation(async (view) => {
      // Capturing the card of the farthest home fails, so it has no picture and is left out.
      if ((view as unknown as HTMLElement).textContent.includes('300 متر')) throw new Error('Out of memory');
      return 'card.png';
    });
    await pressCameraButton(0, noTilt);
    await expectAhead(200, 150, 100);
    await press(/^نیک/);
    // The camera view is gone from the stack, so going back leads to the map.
    expect(session.screens()).toEqual(['Home', 'AgencyProfile']);
    act(() => void session.store.dispatch(createNavigationGoBack()));
    await screen.findByRole('button', { name: 'دوربین' });
  });

  test('an empty neighbourhood still opens the camera', async () => {
    answer(HOMES, []);
    answer(AGENCIES, []);
    // Opens the page directly and sends no reading, as this view needs no first heading.
    act(() => void session.store.dispatch(createNavigate('NativeAugmented')));
    await waitFor(() => expect(camerasRunning).toBe(1));
    await press('بستن');
    expect(session.screens()).toEqual(['Home']);
  });
});

describe('the first generation', () => {
  async function open() {
    act(() => void session.store.dispatch(createNavigate('Augmented')));
    await reachCalibration();
  }

  test('calibrates with the 42nd reading, and keeps presale with sale', async () => {
    await open();
    // One reading from reachCalibration and these forty make 41, so the calibration is still
    // showing.
    shake(40);
    screen.getByText(CALIBRATING);
    face(0);
    await chooseType('فروش');
    await expectInSight(300, 100);
    // Choosing sale stores the ids of sale and presale, which lets the homes at 100 and 300 metres
    // through.
    expect(session.store.getState().augmented.advertisements_filters.advertisement_type_ids).toEqual([1, 3]);
  });

  // 1230 less 1200 gives 30 metres. With no altitude for the device there is nothing to subtract
  // from, and the card stays level.
  test.each([
    [1200, 30],
    [null, 0],
  ])('seen from an altitude of %s, a home at 1230 metres is shown %i metres up', async (altitude, y) => {
    vi.mocked(currentPosition).mockResolvedValue({ ...here, altitude });
    await open();
    // The list is empty until the first picture is captured, hence the optional access.
    await waitFor(() => expect(session.store.getState().augmented.advertisements.captured_data[0]?.y).toBe(y));
  });
});
