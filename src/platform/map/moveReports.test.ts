import { beforeEach, expect, test, vi } from 'vitest';
import { MoveReports } from './moveReports';

const size = { width: 390, height: 700 };
const home = { latitude: 35.7, longitude: 51.4, zoom: 13 };
const away = { latitude: 35.8, longitude: 51.5, zoom: 14 };
const between = { latitude: 35.75, longitude: 51.45, zoom: 13.5 };

let reported: unknown[];
let reports: MoveReports;
beforeEach(() => {
  vi.useFakeTimers();
  reported = [];
  reports = new MoveReports((camera) => reported.push(camera));
  reports.place(() => home, size);
});

test.each<[string, () => void, unknown[]]>([
  ['the first placement, which the map repeats', () => reports.ended(home, false), [home]],
  ['a drag', () => reports.ended(away, true), [home, away]],
  [
    'a command',
    () => {
      reports.sent(away, 500);
      reports.ended(away, false);
      reports.ended(away, false);
    },
    [home, away],
  ],
  ['a command to where the map is, which says nothing', () => reports.sent(home, 500), [home, home]],
  [
    'a command that another one cuts short',
    () => {
      reports.sent(away, 500);
      reports.sent(home, 500);
      reports.ended(between, false);
      reports.ended(home, false);
    },
    [home, home],
  ],
  [
    'a command that a finger stops',
    () => {
      reports.sent(away, 500);
      reports.ended(between, true);
    },
    [home, between],
  ],
  ['a new size', () => reports.place(() => away, { width: 390, height: 400 }), [home]],
])('%s is reported once', (_, act, expected) => {
  act();
  vi.runAllTimers();
  expect(reported).toEqual(expected);
});

test('a command before the map has a size follows the first placement', () => {
  const early = new MoveReports((camera) => reported.push(camera));
  early.whenPlaced(() => early.sent(away, 0));
  early.place(() => home, size);
  expect(early.camera).toEqual(away);
  vi.runAllTimers();
  expect(reported).toEqual([home, home, away]);
});
