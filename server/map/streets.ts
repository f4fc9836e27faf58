/*
 * Invents streets and alleys for neighbourhoods and names the avenues on their shared borders. For
 * each region a turned, uneven grid of crossings is laid around the centre, its lines become
 * streets and its blocks are cut by alleys, and every piece is trimmed to open ground. The random
 * numbers are drawn from a source seeded per region, so the order of the draws is part of the
 * result: one more or one fewer changes everything after it.
 */
import type { Region } from '../../src/reference/places/region';
import { boxesMeet, boxOf, distance, insidePolygon, move, type Position } from '../places/geometry';
import { randomFrom } from '../places/random';
import { regions, withOutline } from '../places/regions';
import { groundsNear, isOnFastRoad, runsBesideRoad } from './ground';
import { between, joined, openParts, segments, sharedBorders } from './lines';

export interface Street {
  name: string;
  course: Position[];
}

/**
 * Kept in two lists because alleys enter the tiles at a higher zoom level than streets.
 */
interface StreetPlan {
  streets: Street[];
  alleys: Street[];
}

const flowers =
  'گلستان بهار یاسمن نسترن لاله نرگس ارغوان سرو صنوبر کاج افرا چنار بوستان شقایق نیلوفر مریم بنفشه اقاقیا نارون سپیدار یاس سوسن بید شکوفه باران ستاره مهتاب سحر سپیده آفتاب خورشید پرستو کبوتر وحدت امید مهر آبان آذر باغ دانش فرهنگ هنر صبا نسیم ساحل مرجان'.split(
    ' ',
  );
const families =
  'احمدی رضایی کریمی موسوی حسینی جعفری صادقی نوری اکبری قاسمی رحیمی کاظمی عباسی مرادی ابراهیمی طاهری سلطانی یزدانی محمودی نجفی شریفی باقری حیدری امینی خسروی فلاحی کاشانی بهرامی'.split(
    ' ',
  );

const STEP = 30; // metres between the points that are looked at

/**
 * Measured straight from end to end, to drop the stubs that trimming leaves.
 */
const isWorthDrawing = (line: Position[]) => distance(line[0], line.at(-1)!) > 35;

/** Blocks of uneven size between crossing streets, some of them cut by alleys, many of which end inside. */
function layOut(region: Region): StreetPlan {
  const random = randomFrom(region.id);
  const pick = (names: string[]) => names[Math.floor(random() * names.length)];
  const centre = region.center_point.coordinates;
  const ring = withOutline(region).bounds_polygon!.coordinates[0][0];
  // The distance to the farthest corner, so that a circle of this radius holds the whole ring.
  const reach = Math.max(...ring.map((corner) => distance(corner, centre)));
  const grounds = groundsNear(centre, reach);
  const box = boxOf(ring);
  const isOpen = (point: Position) =>
    insidePolygon(point, ring) && !isOnFastRoad(point) && !grounds.some(({ outline }) => insidePolygon(point, outline));

  // The two cheap tests come first, as openParts looks at a point every 30 metres or closer.
  const partsOf = (from: Position, to: Position) =>
    boxesMeet(boxOf([from, to]), box) && !runsBesideRoad(from, to) ? openParts(from, to, STEP, isOpen) : [];

  // In radians: at most 0.15 either way under parent 460, otherwise at most 0.45.
  const turn = (random() - 0.5) * (region.parent_id === 460 ? 0.3 : 0.9);
  const [long, short] = [170 + random() * 70, 130 + random() * 60];
  // Counted to each side of the centre: a reach of 1000 with blocks 200 long gives 5 columns each
  // way.
  const [columns, rows] = [Math.ceil(reach / long), Math.ceil(reach / short)];
  const crossings = new Map<string, Position>();
  // Each crossing is made once and remembered, since a second draw would give another point and
  // the streets and alleys that share it would no longer meet.
  const crossing = (column: number, row: number): Position => {
    const key = `${column},${row}`;
    if (!crossings.has(key)) {
      // The shift stays under a quarter of a block, so neighbouring crossings keep their order.
      const [x, y] = [(column + random() * 0.22) * long, (row + random() * 0.22) * short];
      // A slow wave of up to 35 metres bends the rows, with a phase that differs by region.
      const bow = Math.sin(x / 900 + region.id) * 35;
      // Turns the grid point by `turn` around the centre, as metres east and north.
      crossings.set(
        key,
        move(centre, x * Math.cos(turn) - (y + bow) * Math.sin(turn), x * Math.sin(turn) + (y + bow) * Math.cos(turn)),
      );
    }
    return crossings.get(key)!;
  };

  const plan: StreetPlan = { streets: [], alleys: [] };
  const lay = (points: Position[]) => {
    const parts = points.slice(1).flatMap((point, i) => partsOf(points[i], point));
    // The name is drawn even if no part is left, and all parts of one line share it.
    const name = random() < 0.5 ? `خیابان ${pick(flowers)}` : `خیابان شهید ${pick(families)}`;
    plan.streets.push(
      ...joined(parts)
        .filter(isWorthDrawing)
        .map((course) => ({ name, course })),
    );
  };
  // Runs from -count to count: 2 gives -2, -1, 0, 1, 2.
  const span = (count: number) => Array.from({ length: 2 * count + 1 }, (_, i) => i - count);
  for (const row of span(rows)) lay(span(columns).map((column) => crossing(column, row)));
  for (const column of span(columns)) lay(span(rows).map((row) => crossing(column, row)));

  // The first column and row are skipped because each block reaches back to the ones before it.
  for (const column of span(columns).slice(1)) {
    for (const row of span(rows).slice(1)) {
      const [a, b, c, d] = [
        crossing(column - 1, row - 1),
        crossing(column, row - 1),
        crossing(column, row),
        crossing(column - 1, row),
      ];
      // When true, alleys run along the rows, from side a-d to side b-c; otherwise they run along
      // the columns.
      const across = random() < 0.7;
      const [from, to] = across
        ? [
            [a, d],
            [b, c],
          ]
        : [
            [a, b],
            [d, c],
          ]; // the two sides that alleys join
      // About one block in eight stays whole. Two alleys start at 1/3 and 2/3 of a side, three at
      // 1/4, 1/2 and 3/4.
      const count = random() < 0.12 ? 0 : across ? 2 : 3;
      for (let i = 1; i <= count; i++) {
        const start = between(from[0], from[1], i / (count + 1));
        const end = between(to[0], to[1], i / (count + 1));
        // About a third of the alleys are dead ends, which leave out 28 percent at one end or the
        // other.
        const [first, last] = random() < 0.35 ? (random() < 0.5 ? [0, 0.72] : [0.28, 1]) : [0, 1];
        const name = `کوچه ${pick(flowers)}`;
        const parts = partsOf(between(start, end, first), between(start, end, last));
        plan.alleys.push(
          ...joined(parts)
            .filter(isWorthDrawing)
            .map((course) => ({ name, course })),
        );
      }
    }
  }
  return plan;
}

const neighbourhoods = regions.filter(({ type }) => type === 'REGION');
const plans = new Map<number, StreetPlan>();

/** The streets of a neighbourhood, the same at every start; laid out when somebody first looks there. */
export function streetsOf(region: Region): StreetPlan {
  let plan = plans.get(region.id);
  if (!plan) {
    plan = layOut(region);
    plans.set(region.id, plan);
  }
  return plan;
}

/** The avenues that run between neighbourhoods, except where a large road does so already. */
export const avenues: Street[] = sharedBorders(neighbourhoods.map((region) => withOutline(region).bounds_polygon!))
  .flatMap((border) => joined(segments(border).filter(([from, to]) => !runsBesideRoad(from, to))))
  .map((course) => {
    // Seeded by the first point of the course, so a name does not depend on how many avenues come
    // before it.
    const random = randomFrom(course[0].join());
    return { name: `خیابان شهید ${families[Math.floor(random() * families.length)]}`, course };
  });
