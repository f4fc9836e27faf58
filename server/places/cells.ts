import type { Ring } from '../../src/reference/places/geo';
import { insidePolygon, type Position } from './geometry';
import { randomFrom } from './random';

interface Side {
  neighbour: number; // the site on the other side
  from: string;
  line: Position[]; // without its last point, which begins the next side
  to: string;
}

/** Land divided among its sites: neighbours share their border point by point, so nothing lies between them. */
interface Cells {
  /** The outline of some sites' land together: polygons, each an outline and its holes. */
  outline(sites: number[]): Ring[][];
}

const STRETCH = 0.82; // a degree of longitude against one of latitude in the middle of the country

/**
 * Gives each site the land that is nearest to it, with borders that wind a little, as grown ones do.
 * Sites at the edge have endless land: surround those that matter with others.
 * `settle` may move each point of a border a little.
 */
export function divideLand(sites: Position[], bends = 3, settle = (point: Position) => point): Cells {
  const flat = sites.map(([x, y]): Position => [x * STRETCH, y]);
  const corners = new Map<string, Position>();
  const borders = new Map<string, Position[]>();
  const sides = new Map<number, Side[]>();

  function corner(a: number, b: number, c: number): string {
    const three = [a, b, c].sort((x, y) => x - y);
    const key = three.join();
    if (!corners.has(key)) {
      const [x, y] = centreOfCircle(flat[three[0]], flat[three[1]], flat[three[2]]);
      corners.set(key, round([x / STRETCH, y]));
    }
    return key;
  }

  function border(a: number, b: number, from: string, to: string): Position[] {
    const forward = from < to;
    const key = a < b ? `${a}-${b}` : `${b}-${a}`;
    let line = borders.get(key);
    if (!line) {
      const [start, end] = forward ? [from, to] : [to, from];
      line = windingLine(corners.get(start)!, corners.get(end)!, key, 0.16, bends).map(settle);
      borders.set(key, line);
    }
    return (forward ? line : line.toReversed()).slice(0, -1);
  }

  function sidesOf(site: number): Side[] {
    let known = sides.get(site);
    if (!known) {
      const neighbours = neighboursAround(site, flat);
      known = neighbours.map((neighbour, i) => {
        const from = corner(site, neighbours.at(i - 1)!, neighbour);
        const to = corner(site, neighbour, neighbours[(i + 1) % neighbours.length]);
        return { neighbour, from, to, line: border(site, neighbour, from, to) };
      });
      sides.set(site, known);
    }
    return known;
  }

  return {
    outline(members) {
      const together = new Set(members);
      const open = new Map<string, Side>();
      for (const site of members) {
        for (const side of sidesOf(site)) if (!together.has(side.neighbour)) open.set(side.from, side);
      }
      const rings: Ring[] = [];
      for (const [start] of open) {
        const ring: Ring = [];
        for (let side = open.get(start); side; side = open.get(side.to)) {
          open.delete(side.from);
          ring.push(...side.line);
        }
        rings.push([...ring, ring[0]]);
      }
      return withHoles(rings);
    },
  };
}

/** The sites whose land borders on one site's, counter-clockwise. */
function neighboursAround(site: number, sites: Position[]): number[] {
  const centre = sites[site];
  const far = 1000;
  let ring = [
    [-far, -far],
    [far, -far],
    [far, far],
    [-far, far],
  ].map((point) => ({ point: point as Position, next: -1 })); // next: the site behind the side that starts here
  const others = sites
    .map(([x, y], index) => ({ index, away: Math.hypot(x - centre[0], y - centre[1]) }))
    .filter(({ index }) => index !== site)
    .sort((a, b) => a.away - b.away);
  for (const { index, away } of others) {
    const reach = Math.max(...ring.map(({ point: [x, y] }) => Math.hypot(x - centre[0], y - centre[1])));
    if (away > 2 * reach) break;
    ring = cutOff(ring, centre, sites[index], index);
  }
  return ring.map(({ next }) => next).filter((next) => next >= 0);
}

type Cut = { point: Position; next: number };

/** Takes away what is nearer to the other site. */
function cutOff(ring: Cut[], centre: Position, other: Position, index: number): Cut[] {
  const [dx, dy] = [other[0] - centre[0], other[1] - centre[1]];
  const middle = ((other[0] + centre[0]) * dx + (other[1] + centre[1]) * dy) / 2;
  const beyond = ring.map(({ point }) => point[0] * dx + point[1] * dy - middle);
  return ring.flatMap((start, i) => {
    const j = (i + 1) % ring.length;
    const kept = beyond[i] <= 0 ? [start] : [];
    if (beyond[i] <= 0 === beyond[j] <= 0) return kept;
    const share = beyond[i] / (beyond[i] - beyond[j]);
    const end = ring[j].point;
    const point: Position = [
      start.point[0] + (end[0] - start.point[0]) * share,
      start.point[1] + (end[1] - start.point[1]) * share,
    ];
    return [...kept, { point, next: beyond[i] <= 0 ? index : start.next }];
  });
}

function centreOfCircle([ax, ay]: Position, [bx, by]: Position, [cx, cy]: Position): Position {
  const [px, py, qx, qy] = [bx - ax, by - ay, cx - ax, cy - ay];
  const [p, q, d] = [px * px + py * py, qx * qx + qy * qy, 2 * (px * qy - py * qx)];
  return [ax + (qy * p - py * q) / d, ay + (px * q - qx * p) / d];
}

const round = ([x, y]: Position): Position => [Math.round(x * 1e6) / 1e6, Math.round(y * 1e6) / 1e6];

/** From one corner to the next with small bends; the same line for the same seed. */
export function windingLine(from: Position, to: Position, seed: string, bend: number, steps: number): Position[] {
  const random = randomFrom(seed);
  let line = [from, to];
  for (let step = 0; step < steps; step++) {
    line = line.flatMap((a, i): Position[] => {
      const b = line[i + 1];
      if (!b) return [a];
      const aside = (random() - 0.5) * bend;
      const middle: Position = [(a[0] + b[0]) / 2 - (b[1] - a[1]) * aside, (a[1] + b[1]) / 2 + (b[0] - a[0]) * aside];
      return [a, round(middle)];
    });
  }
  return line;
}

function withHoles(rings: Ring[]): Ring[][] {
  const area = (ring: Ring) =>
    ring.reduce((sum, [x, y], i) => sum + x * ring[(i + 1) % ring.length][1] - ring[(i + 1) % ring.length][0] * y, 0);
  const polygons = rings.filter((ring) => area(ring) > 0).map((ring) => [ring]);
  for (const hole of rings.filter((ring) => area(ring) <= 0)) {
    polygons.find(([outline]) => insidePolygon(hole[0], outline))?.push(hole);
  }
  return polygons;
}
