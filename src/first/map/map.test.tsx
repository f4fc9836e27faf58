/*
 * Runs the map screen with a mocked platform map, a mocked position and a session whose server
 * records the requests. The `MapView` mock keeps its latest props in `map`, so a test acts as the
 * user by calling their callbacks, and it reads camera moves from `moveTo`. The mock does not
 * report that it stopped, so a test calls `rest` for that. In the first group one search around
 * `near` has already run, and the counts include it. The second group checks the marker data
 * without a screen.
 */
import { act, screen } from '@testing-library/react';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { AdvertisementItem } from '../../advertisement/types';
import { comeNearer } from '../../explore/bar/mapStatus';
import { marksOf, selectedMark } from '../../explore/map/markers';
import type { MapProps } from '../../platform/map/types';
import type { MapRegion } from '../../reference/places/geo';
import { eventually } from '../../testing/eventually';
import { openScreen, press } from '../../testing/screens';
import { type Session, startSession } from '../../testing/session';
import AdvertisementViewTabsComponent from '../AdvertisementViewTabsComponent';
import { confirmFilters, createWorkingCopy } from '../filters/workingCopy';
import { changeMapSelectedAdvertisementIdAction } from '../search/requests';
import { changeMapCenterPoint } from './camera';
import { asMarked, fromNorth } from './homes';

/** The props of the mocked map. The tests call its callbacks. */
let map: MapProps;
/**
 * Records where the map was told to go and moves nothing.
 */
const moveTo = vi.fn<(region: MapRegion) => void>();
// Vitest lifts this call above the imports, so `map` and `moveTo` may be used only inside the
// component, which runs later.
vi.mock('../../platform/map/Map', () => ({
  MapView: (props: MapProps) => {
    // Replaced at each render. A callback has to be read from `map` when it is called, as a kept
    // one could hold old state.
    map = props;
    // Filled during render, so the command is there before the layout effects run.
    Object.assign(props.ref!, { current: { animateToRegion: moveTo } });
    return null;
  },
}));
let foundPosition: (place: object) => void;
vi.mock('../../platform/sensors/position', () => ({
  // Stays pending until a test calls `foundPosition`, so no position moves the map in the other
  // tests.
  currentPosition: () =>
    new Promise((resolve) => {
      foundPosition = resolve;
    }),
}));

const near = { latitude: 35.791959, longitude: 51.430688, latitudeDelta: 0.04, longitudeDelta: 0.026 };
/**
 * Four corners, counterclockwise from the north-west. The last is a little off, so the shape is no
 * rectangle, and the first is not repeated at the end.
 */
const corners = [
  [35.8, 51.42],
  [35.78, 51.42],
  [35.78, 51.44],
  [35.8, 51.435],
].map(([latitude, longitude]) => ({ latitude, longitude }));

describe('the map', () => {
  let session: Session;
  const view = () => session.store.getState().advertisement.view;
  const searches = () => session.server.sent('/api/advertisement/map-filter');
  // Reports that the map stopped at a region, as the platform does after a drag or an animation.
  const rest = (region: MapRegion) => act(async () => map.onRegionChangeComplete?.(region));
  const found = () => screen.findByText(/^نمایش \d+ از/);

  beforeEach(async () => {
    moveTo.mockClear();
    session = startSession();
    openScreen(session.store, 'Home', <AdvertisementViewTabsComponent />);
    await rest(near);
    await found();
  });

  test('shows the name of its neighbourhood, but neither does so nor searches when zoomed out too far', async () => {
    screen.getByText('تجریش');
    // A width of 0.07 is more than the search accepts, while the 0.026 of `near` is accepted. So
    // the count stays at the one search of the setup.
    await rest({ ...near, longitudeDelta: 0.07 });
    screen.getByText(comeNearer);
    screen.getByText('انتخاب محدوده');
    expect(screen.queryByLabelText('رسم محدوده')).toBeNull();
    expect(searches()).toHaveLength(1);
  });

  test('moves to the position of the user in the first run, and searches there', async () => {
    await act(async () => foundPosition(corners[0]));
    expect(session.store.getState().auth.config.showSelectRegions).toBe(false);
    expect(moveTo.mock.calls).toMatchObject([[corners[0]]]);
    await rest(moveTo.mock.calls[0][0]);
    // Longitude comes first here, so the corner at 35.8, 51.42 is sent the other way round.
    expect(searches()[1].body.region_filter.shape.coordinates).toEqual([51.42, 35.8]);
  });

  test('moves to a chosen home and back without a search; the northernmost home is the next card', async () => {
    // Takes the third home from the north, so that the northernmost one as the second card cannot
    // be mistaken for the chosen home.
    const [northernmost, , home] = fromNorth(view().advertisements.data);
    await act(async () => session.store.dispatch(changeMapSelectedAdvertisementIdAction(home.id)));
    const codes = screen.getAllByText(/^کد آگهی/).map(({ textContent }) => Number(textContent.match(/\d+/)));
    expect(codes).toEqual([home.id, northernmost.id]);
    expect(moveTo.mock.lastCall![0].latitude).toBe(home.estate.location!.coordinates[1]);
    // The stop at the home and the later stop back at `near` both come from jumps, so neither adds
    // a search.
    await rest(moveTo.mock.lastCall![0]);
    await act(async () => map.onPress?.(near));
    expect(moveTo.mock.lastCall![0]).toMatchObject(near);
    await rest(near);
    expect(searches()).toHaveLength(1);
  });

  test('closes the card as soon as a finger drags the map, and searches where the map stops', async () => {
    const [home] = fromNorth(view().advertisements.data);
    await act(async () => session.store.dispatch(changeMapSelectedAdvertisementIdAction(home.id)));
    await act(async () => map.onDrag?.());
    expect(view().selectedAdvertisementId).toBeNull();
    // The one call is the jump to the home. A drag closes the card without the move back that a
    // press causes.
    expect(moveTo).toHaveBeenCalledOnce();
    await rest({ ...near, longitude: 51.44 });
    expect(searches()).toHaveLength(2);
  });

  test('accepts one drawing, searches it if it has four points or more, and then the whole map', async () => {
    // Goes through draw mode once, from the button that starts it to the one that ends it, and
    // waits for the searches on the way.
    const draw = async (points: number) => {
      await press('رسم محدوده');
      // Entering draw mode empties the results.
      expect(view().advertisements.data).toEqual([]);
      await act(async () => map.onDraw?.(corners.slice(0, points), true));
      // The screen is still in draw mode, but the finished drawing blocks both a second one and
      // dragging.
      expect(map).toMatchObject({ isDrawMode: false, isMovable: false });
      await eventually(() => expect(view().isFetching).toBe(false));
      await press('پایان رسم محدوده');
      await eventually(() => expect(view()).toMatchObject({ isFetching: false, isDrawPolygonEmpty: true }));
    };
    await draw(3);
    await draw(4);
    const rings = searches().map(({ body }) => body.agent_filter.shape.coordinates[0].length);
    // In order: the setup, the whole map after three points that were not searched, the drawing of
    // four points, and the whole map again. The area of the map is a closed ring of 5 points,
    // while the four drawn points are sent as a ring of 4.
    expect(rings).toEqual([5, 5, 4, 5]);
  });

  test('searches with filters that were confirmed while a card was open, once the card closes', async () => {
    await act(async () =>
      session.store.dispatch(changeMapSelectedAdvertisementIdAction(fromNorth(view().advertisements.data)[0].id)),
    );
    // Confirming sends nothing yet, as a card is open. Closing it compares the filters with those
    // of the last answer and then searches.
    await act(async () =>
      session.store.dispatch(confirmFilters({ ...createWorkingCopy(view().filters).getState(), is_special: true })),
    );
    await act(async () => map.onPress?.(near));
    await rest(near);
    // Two requests and not three: the stop at the old place after closing adds none.
    expect(searches().map(({ body }) => body.advertisement_filter.is_special)).toEqual([null, true]);
  });

  test.each([false, true])(
    'lets the open list search a city that is chosen there (after drawing: %s)',
    async (hasDrawn) => {
      if (hasDrawn) {
        await press('رسم محدوده');
        await act(async () => map.onDraw?.(corners, true));
      }
      await press('فهرست', 'tab');
      const place = { latitude: 35.7447, longitude: 51.3753 };
      await act(async () => session.store.dispatch(changeMapCenterPoint(place)));
      await eventually(() => expect(view().isFetching).toBe(false));
      const latitudes = fromNorth(view().advertisements.data).map(({ estate }) => estate.location!.coordinates[1]);
      // The new area spans 0.04 in latitude, so it reaches 0.02 north of the place, and 0.025
      // leaves some slack. Homes of the first area, from about 35.772 up, would exceed the bound
      // of 35.7697.
      expect(latitudes[0]).toBeLessThan(place.latitude + 0.025);
      expect(view().isDrawMode).toBe(false);
      await eventually(() => expect(screen.queryByText('انتخاب محدوده')).toBeNull());
    },
  );

  test('closes its card when the list opens, so that the list can be sorted', async () => {
    await act(async () =>
      session.store.dispatch(changeMapSelectedAdvertisementIdAction(fromNorth(view().advertisements.data)[0].id)),
    );
    // The card closes in the clean-up of the map's layout effect. With an open card the sorted
    // list would not be requested.
    await press('فهرست', 'tab');
    await press('مرتب سازی');
    await press('جدیدترین آگهی ها', 'radio');
    expect(session.server.sent('/api/advertisement/filter')).toMatchObject([
      { query: '?order=published_at&direction=desc&page=1' },
    ]);
  });
});

describe('markers', () => {
  // Holds just a few fields, and the cast covers for the others. `rest` adds what a test needs.
  const home = (title: string, rest: object) =>
    ({
      id: 1,
      advertisement_type: { title },
      estate: { location: { coordinates: [51, 35] } },
      ...rest,
    }) as AdvertisementItem;

  test('an amount of 0 has no line', () => {
    const rented = asMarked(home('rent', { rent: { mortgage_fee: 5e8, rent_fee: 0 } }), null);
    // `asMarked` turns the fee of 0 into null. The pattern allows no line break, so a second line
    // would fail it.
    expect(marksOf([rented], 'prices')[0].look).toMatchObject({ text: expect.stringMatching(/^رهن [^\n]+$/) });
  });

  test('investment advice has the plain pin of a contribution until it is chosen', () => {
    // Without a chosen id `asMarked` drops the special flag; with the home's own id, 1, it keeps
    // it. The seen flag is cleared in both cases.
    const advice = home('investment_advice', { is_seen: true, is_special: true });
    expect(marksOf([asMarked(advice, null)], 'pins')[0].look).toMatchObject({
      image: 'constructionContribution basic normal',
    });
    expect(selectedMark([asMarked(advice, 1)], 'pins', 1)[0].look).toMatchObject({
      image: 'constructionContribution special active',
    });
  });
});
