/*
 * Plays sequences of map events to `MoveReports` under fake timers and compares the cameras that
 * it reports as resting. Each case changes `actual`, which `locate` returns, separately from the
 * events, because the map can move without sending any. The timers left over then run out, so that
 * late reads of the camera count too.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { MoveReports } from './moveReports';
import type { Camera } from './viewport';

const size = { width: 390, height: 700 };
const home = { latitude: 35.7, longitude: 51.4, zoom: 13, bearing: 0 };
const away = { latitude: 35.8, longitude: 51.5, zoom: 14, bearing: 0 };
const between = { latitude: 35.75, longitude: 51.45, zoom: 13.5, bearing: 0 };
const further = { ...between, latitude: 35.77 };
const turned = { ...home, bearing: 40 };

let reported: Camera[];
let reports: MoveReports;
/** The real camera of the map. */
let actual: Camera;
const locate = vi.fn<() => Promise<Camera>>();

// Setting the implementation again also undoes the rejection that one case gives to the shared
// `locate`. The placement reports `home`, which is why each expected list starts with it.
beforeEach(() => {
  vi.useFakeTimers();
  reported = [];
  actual = home;
  locate.mockImplementation(async () => actual);
  reports = new MoveReports({ onMove: () => {}, onRest: (camera) => reported.push(camera) }, locate);
  reports.place(() => home, size);
});

function move(to: Camera, isByHand = false) {
  actual = to;
  reports.began();
  reports.moved(to);
  reports.ended(to, isByHand);
}

test.each<[string, () => unknown, Camera[]]>([
  ['the first placement, which the map repeats', () => move(home), []],
  ['a new size', () => reports.place(() => away, { width: 390, height: 400 }), []],
  ['a drag', () => move(away, true), [away]],
  ['a turn', () => move(turned, true), [turned]],
  [
    'a command',
    () => {
      reports.sent(away, 500);
      move(away);
      // The first end reached the target and cleared it, so this repeated one equals the rested
      // camera and adds no report.
      reports.ended(away, false);
    },
    [away],
  ],
  ['a command to where the map already is, which causes no events', () => reports.sent(home, 500), [home]],
  [
    'a command that another one interrupts',
    () => {
      reports.sent(away, 500);
      reports.sent(home, 500);
      // This end is neither by hand nor at the new target, so it isn't reported, and the next
      // `began` cancels the pending read.
      move(between);
      move(home);
    },
    [home],
  ],
  [
    'a command that takes longer than it should',
    async () => {
      reports.sent(away, 500);
      // The beginning of the move cancels the timer of 750 ms, so nothing is reported during the 5
      // seconds.
      reports.began();
      await vi.advanceTimersByTimeAsync(5000);
      move(away);
    },
    [away],
  ],
  [
    'a command that a drag interrupts',
    () => {
      reports.sent(away, 500);
      move(between, true);
    },
    [between],
  ],
  [
    'a command that a tap stops a little after the last event',
    () => {
      reports.sent(away, 500);
      move(between);
      // The read after 250 ms finds `further` instead of `between`, so another one has to confirm
      // it before the report.
      actual = further;
    },
    [further],
  ],
  [
    'a command that finishes without events under a resting finger',
    async () => {
      reports.sent(away, 500);
      move(between);
      actual = further;
      // The read at 250 ms sees `further`, the one at 500 ms sees `away`, and the one at 750 ms
      // finds it unchanged and reports it.
      await vi.advanceTimersByTimeAsync(300);
      actual = away;
    },
    [away],
  ],
  [
    'a stopped command on a map that does not return its camera',
    () => {
      locate.mockRejectedValue(new Error('No such view'));
      reports.sent(away, 500);
      move(between);
    },
    [between],
  ],
  [
    'a fling that goes on after a tap',
    () => {
      move(between, true);
      // The drag is reported at its end, and the later reads add a second report.
      actual = further;
    },
    [between, further],
  ],
])('%s is reported where it rests', async (_, act, expected) => {
  await act();
  await vi.runAllTimersAsync();
  expect(reported).toEqual([home, ...expected]);
});
