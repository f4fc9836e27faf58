/** Draws the app's animations, as small files that both players read: `npm run animations`. */
import { writeFileSync } from 'node:fs';
import { colors } from '../../src/kit/theme/colors.ts';

const { purple, blue, red, green, yellow } = colors;
const white = '#FFFFFF';

type Value = number | number[];
type Property = { a: 0 | 1; k: unknown };
type Shape = { ty: string } & Record<string, unknown>;

/**
 * A property that doesn't move: `a` of 0 tells the player that `k` is the value itself and not a
 * list of keyframes.
 */
const still = (k: Value): Property => ({ a: 0, k });

/** A value that passes through these points, each a frame and what it is then. */
function through(points: [frame: number, value: Value][], smooth = true): Property {
  // Handles of the curve between two points. The smooth pair is flat at both ends, so the value
  // comes to rest at each point; the other lies on the diagonal, which keeps the speed even, as a
  // full turn or a path of many short steps needs.
  const ease = smooth ? { o: { x: 0.4, y: 0 }, i: { x: 0.4, y: 1 } } : { o: { x: 0.3, y: 0.3 }, i: { x: 0.7, y: 0.7 } };
  // A keyframe wants its value as a list: `flat` turns 360 into [360] and leaves [42, 13] as it
  // is. The frames have to rise from point to point.
  return { a: 1, k: points.map(([t, value]) => ({ t, s: [value].flat(), ...ease })) };
}

/**
 * Takes `#` and six hex digits, two for each part, and gives parts from 0 to 1 with a full alpha:
 * '#D8F5DC' becomes about [0.847, 0.961, 0.863, 1].
 */
const colour = (hex: string) =>
  still([1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255).concat(1));
const fill = (hex: string): Shape => ({ ty: 'fl', c: colour(hex), o: still(100) });
const stroke = (hex: string, width: number): Shape => ({
  ty: 'st',
  c: colour(hex),
  o: still(100),
  w: still(width),
  lc: 2,
  lj: 2,
});
const circle = (size: number, x = 0, y = 0): Shape => ({ ty: 'el', p: still([x, y]), s: still([size, size]) });
const box = (width: number, height: number, radius: number, x = 0, y = 0): Shape => ({
  ty: 'rc',
  p: still([x, y]),
  s: still([width, height]),
  r: still(radius),
});
const line = (...points: [number, number][]): Shape => {
  // The curve handles are offsets from their point, so zeros keep the pieces between the points
  // straight.
  const straight = points.map(() => [0, 0]);
  return { ty: 'sh', ks: { a: 0, k: { c: false, v: points, i: straight, o: straight } } };
};
/**
 * Shows only the part of a path between two percentages: 0 to 28 leaves an arc of about 101
 * degrees of a circle.
 */
const drawn = (start: Property, end: Property): Shape => ({ ty: 'tm', s: start, e: end, o: still(0), m: 1 });
/**
 * A group ends with its own transform, which here changes nothing: no shift, full size, no turn,
 * full opacity.
 */
const group = (...shapes: Shape[]): Shape => ({
  ty: 'gr',
  it: [...shapes, { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) }],
});

interface Motion {
  position: Property;
  scale?: Property;
  rotation?: Property;
  opacity?: Property;
}

type Layer = Motion & { shapes: Shape[] };

/** Layers are drawn as listed: the first lies on top. */
function save(name: string, width: number, height: number, frames: number, layers: Layer[]) {
  // At 30 frames a second, 36 frames last 1.2 seconds.
  const animation = {
    v: '5.7.0',
    fr: 30,
    ip: 0,
    op: frames,
    w: width,
    h: height,
    ddd: 0,
    assets: [],
    layers: layers.map(({ shapes, position, scale, rotation, opacity }, index) => ({
      ddd: 0,
      ind: index + 1,
      ty: 4,
      nm: `${index + 1}`,
      sr: 1,
      ip: 0,
      op: frames,
      st: 0,
      bm: 0,
      ks: {
        p: position,
        a: still([0, 0]),
        s: scale ?? still([100, 100]),
        r: rotation ?? still(0),
        o: opacity ?? still(100),
      },
      shapes: shapes.map((shape) => (shape.ty === 'gr' ? shape : group(shape))),
    })),
  };
  // Rounding to three decimals keeps the long fractions of sines and colours out of the file;
  // `Number` drops the zeros that `toFixed` adds.
  const text = JSON.stringify(animation, (_, value) => (typeof value === 'number' ? Number(value.toFixed(3)) : value));
  writeFileSync(`assets/animations/${name}.json`, `${text}\n`);
  console.log(`${name}: ${text.length} bytes`);
}

// Dots that hop one after another, for the pills over maps and lists.
save(
  'loading',
  120,
  20,
  36,
  [purple, blue, red].map((hex, index) => {
    // The hops start at frames 1, 6 and 11 and the last ends at 27, so all three dots are at rest
    // when the 36 frames start again.
    const start = 1 + index * 5;
    return {
      shapes: [group(circle(8), fill(hex))],
      position: through([
        [0, [42 + index * 18, 13]],
        [start, [42 + index * 18, 13]],
        [start + 8, [42 + index * 18, 6]],
        [start + 16, [42 + index * 18, 13]],
        [36, [42 + index * 18, 13]],
      ]),
    };
  }),
);

// A turning arc in white, over the camera.
save('ar-loading', 50, 50, 36, [
  {
    shapes: [group(circle(38), drawn(still(0), still(28)), stroke(white, 4))],
    position: still([25, 25]),
    rotation: through(
      [
        [0, 0],
        [36, 360],
      ],
      false,
    ),
  },
  { shapes: [group(circle(38), stroke(white, 4))], position: still([25, 25]), opacity: still(25) },
  {
    shapes: [group(circle(9), fill(white))],
    position: still([25, 25]),
    scale: through([
      [0, [70, 70]],
      [18, [110, 110]],
      [36, [70, 70]],
    ]),
  },
]);

// A tick that is drawn in a green disc while confetti flies; the disc stays.
const confetti = Array.from({ length: 12 }, (_, index): Layer => {
  const angle = (index / 12) * 2 * Math.PI + 0.2;
  const reach = index % 2 ? 88 : 76;
  const at = (distance: number) => [100 + distance * Math.cos(angle), 100 + distance * Math.sin(angle)];
  return {
    shapes: [
      group(index % 3 ? circle(index % 2 ? 8 : 6) : box(11, 5, 2.5), fill([purple, blue, red, yellow][index % 4])),
    ],
    position: through([
      [10, at(40)],
      [34, at(reach)],
    ]),
    rotation: still((angle * 180) / Math.PI),
    scale: through([
      [10, [0, 0]],
      [20, [100, 100]],
      [30, [100, 100]],
      [46, [0, 0]],
    ]),
  };
});
// The order hides the start of the confetti: at distance 40 a piece lies behind the green disc,
// whose radius is 54, and above the pale one. Its scale is back at 0 by frame 46 of 60, so only
// the tick and the discs remain.
save('success', 200, 200, 60, [
  {
    shapes: [
      group(
        line([-24, 2], [-7, 19], [26, -16]),
        drawn(
          still(0),
          through([
            [13, 0],
            [26, 100],
          ]),
        ),
        stroke(white, 10),
      ),
    ],
    position: still([100, 100]),
    opacity: through([
      [12, 0],
      [14, 100],
    ]),
  },
  {
    shapes: [group(circle(108), fill(green))],
    position: still([100, 100]),
    scale: through([
      [0, [0, 0]],
      [12, [108, 108]],
      [18, [100, 100]],
    ]),
  },
  ...confetti,
  {
    shapes: [group(circle(136), fill('#D8F5DC'))],
    position: still([100, 100]),
    scale: through([
      [4, [0, 0]],
      [18, [106, 106]],
      [25, [100, 100]],
    ]),
  },
]);

// A phone led along a lying eight, as the compass wants it.
const eight = (turn: number): [number, number] => [
  75 + 42 * Math.sin(2 * Math.PI * turn),
  50 + 20 * Math.sin(4 * Math.PI * turn),
];
/**
 * From 0 to 1 with both ends, so 24 equal steps of 4 frames fill the 96, and the last point meets
 * the first.
 */
const steps = Array.from({ length: 25 }, (_, index) => index / 24);
save('calibration', 150, 100, 96, [
  {
    shapes: [
      group(line([-5, 3], [0, -3], [5, 3]), stroke(white, 2.5)),
      group(box(20, 34, 2.5), fill(purple)),
      group(box(26, 44, 6), fill(white)),
    ],
    position: through(
      steps.map((step) => [step * 96, eight(step)]),
      false,
    ),
    rotation: through(
      steps.map((step) => [step * 96, 22 * Math.cos(2 * Math.PI * step)]),
      false,
    ),
  },
  {
    shapes: [group(line(...steps.flatMap((step) => [eight(step), eight(step + 1 / 48)])), stroke(white, 2.5))],
    position: still([0, 0]),
    opacity: still(35),
  },
]);
