/*
 * Builds outdoor scenery from the sky down to the road, each piece a string that is joined to the
 * others with +. What is joined later is painted over what came before, so the order of the terms
 * is the depth of the scene. Heights grow downwards, and whatever stands on the ground is measured
 * upwards from the `ground` or `floor` it is given. Variation comes from the `Chance` that a
 * caller hands in; pieces without one look the same for the same arguments.
 */
import type { Chance } from '../../chance';
import { circle, ellipse, fade, line, path, rect, repeat, round, shadow, width } from './paint';

const skies = [
  ['#9fd3f0', '#eef8fd'],
  ['#86c5ec', '#dff2fb'],
  ['#f6c9a6', '#fdf1e2'],
  ['#b9d7ea', '#fbf3e6'],
  ['#a7cfe8', '#f3f7f3'],
];

export const glass = ['#a9cfe2', '#bcd9e6', '#9cc4da', '#c4dde4'];

function ridge(chance: Chance, base: number, high: number, fill: string, snow: boolean) {
  const peaks = chance.whole(4, 6);
  // Dividing by one less than the number of peaks puts the first and last near the picture's
  // edges, so no flat stretch is left at either side.
  const step = width / (peaks - 1);
  const tops = Array.from({ length: peaks }, (_, index) => [
    index * step + chance.between(-30, 30),
    base - high * chance.between(0.55, 1),
  ]);
  // A valley lies halfway to the next peak and a quarter of `high` below the lower of the two.
  // With `high` 210, peaks at y 250 and 280 have it at 332.5. As peaks rise at least 0.55 of
  // `high`, valleys stay above `base`.
  const outline = tops.map(([x, y], index) => {
    const next = tops[index + 1];
    return next ? `L${x} ${y} L${(x + next[0]) / 2} ${Math.max(y, next[1]) + high * 0.25}` : `L${x} ${y}`;
  });
  // Only peaks above 0.7 of the full height get snow: with `base` 420 and `high` 210, those with y
  // under 273.
  const caps = snow
    ? tops
        .filter(([, y]) => y < base - high * 0.7)
        .map(([x, y]) => path(`M${x} ${y} l22 20 l-10 -3 l-9 9 l-8 -8 l-14 4 z`, '#ffffff', { opacity: 0.85 }))
    : [];
  return path(`M-20 ${base} ${outline.join(' ')} L${width + 20} ${base} Z`, fill) + caps.join('');
}

/** The sky over a town below the mountains. */
export function sky(chance: Chance, horizon = 420, mountains = chance.is(0.75)) {
  // The default of `mountains` is worked out before this line, so leaving it out takes one more
  // draw from `chance`, ahead of the colours.
  const [top, bottom] = chance.pick(skies);
  const sun = circle(chance.whole(90, 710), chance.whole(60, 130), 34, '#fff7dc', { opacity: 0.9 });
  const cloud = (x: number, y: number, size: number) =>
    ellipse(x, y, 70 * size, 16 * size, '#fff', { opacity: 0.75 }) +
    ellipse(x - 18 * size, y - 12 * size, 32 * size, 18 * size, '#fff', { opacity: 0.75 });
  // The tall ridge comes before the low one, which has to stand in front of it.
  return (
    fade(0, 0, width, horizon, top, bottom) +
    sun +
    repeat(chance.whole(1, 3), () => cloud(chance.whole(60, 740), chance.whole(60, 170), chance.between(0.7, 1.3))) +
    (mountains ? ridge(chance, horizon, 210, '#b4c3d2', true) + ridge(chance, horizon, 120, '#9db2bf', false) : '')
  );
}

const greens = ['#5f9a62', '#74ab6b', '#4f8a5c', '#86b573', '#6aa583'];

export function tree(chance: Chance, x: number, ground: number, size: number) {
  const green = chance.pick(greens);
  const trunk = rect(x - 5 * size, ground - 62 * size, 10 * size, 62 * size, '#8a6a4f');
  // The slim crown is a curve from the tip, 240 sizes up, to 28 above the ground, and its mirror
  // image back to the tip. It overlaps the trunk, which is 62 high.
  if (chance.is(0.3)) {
    return (
      trunk +
      path(
        `M${x} ${ground - 240 * size} q${44 * size} ${120 * size} 0 ${212 * size} q${-44 * size} ${-92 * size} 0 ${-212 * size}`,
        green,
      )
    );
  }
  return (
    shadow(x, ground, 40 * size, 6) +
    trunk +
    circle(x, ground - 108 * size, 52 * size, green) +
    circle(x - 30 * size, ground - 82 * size, 34 * size, green) +
    circle(x + 32 * size, ground - 84 * size, 36 * size, green) +
    circle(x + 14 * size, ground - 124 * size, 26 * size, '#ffffff', { opacity: 0.13 })
  );
}

export const bush = (chance: Chance, x: number, ground: number, size = 1) => {
  const green = chance.pick(greens);
  return (
    ellipse(x, ground - 12 * size, 34 * size, 20 * size, green) +
    ellipse(x + 24 * size, ground - 9 * size, 24 * size, 15 * size, green)
  );
};

export const plant = (x: number, floor: number, size = 1, pot = '#c98f6b') =>
  shadow(x, floor, 30 * size, 6) +
  repeat(7, (index) => {
    // The middle leaf, index 3, stands upright and is the tallest at 96 sizes; the outermost lean
    // 51 sizes either way and rise only 54. All start 4 sizes below the pot's rim, which hides
    // their feet because the pot is painted last.
    const lean = (index - 3) * 17 * size;
    return line(
      `M${x} ${floor - 50 * size} q${lean * 0.3} ${-60 * size} ${lean * 1.4} ${(-96 + Math.abs(index - 3) * 14) * size}`,
      index % 2 ? '#5e9468' : '#79ac78',
      11 * size,
    );
  }) +
  path(`M${x - 24 * size} ${floor - 54 * size} h${48 * size} l${-7 * size} ${54 * size} h${-34 * size} z`, pot);

const carColours = ['#d7dde3', '#c25b4e', '#47627e', '#f4f4f2', '#2f3b47'];

/**
 * `x` is the left end. The body's relative steps add up to 168 units across and return to the
 * height where they began, so a change to one step needs another to balance it.
 */
export const car = (chance: Chance, x: number, ground: number) =>
  shadow(x + 80, ground + 2, 92, 8) +
  path(
    `M${x} ${ground - 10} v-26 q4 -12 26 -14 l24 -26 q4 -5 14 -5 h44 q10 0 16 7 l22 24 q20 2 22 16 v24 z`,
    chance.pick(carColours),
  ) +
  path(
    `M${x + 38} ${ground - 51} l18 -20 q3 -3 8 -3 h16 v23 z M${x + 88} ${ground - 74} h20 q6 0 10 5 l14 18 h-44 z`,
    '#dcebf2',
  ) +
  circle(x + 34, ground - 10, 16, '#2b333c') +
  circle(x + 132, ground - 10, 16, '#2b333c') +
  circle(x + 34, ground - 10, 7, '#c5ccd3') +
  circle(x + 132, ground - 10, 7, '#c5ccd3');

export const pavement = (ground: number) =>
  rect(0, ground, width, 26, '#d9d6cf') +
  rect(0, ground + 26, width, 200, '#8d949b') +
  rect(0, ground + 26, width, 6, '#b9bcbd');

/**
 * `ground` has to be 580 or less, or the range for the pale patches would run backwards.
 */
export const lawn = (chance: Chance, ground: number) =>
  fade(0, ground, width, 600 - ground, '#9cc585', '#7fb06f') +
  repeat(14, () => ellipse(chance.whole(0, 800), chance.whole(ground + 20, 600), 26, 4, '#ffffff', { opacity: 0.1 }));

/**
 * The rim reaches 12 units past the water at the sides and 9 above and below. The last ripple
 * starts at 0.67 of the width and is 36 long, so a pond under about 110 wide would let it run over
 * the edge.
 */
export const pond = (x: number, y: number, w: number, h: number) =>
  round(x - 12, y - 9, w + 24, h + 18, 22, '#ece5d6') +
  round(x, y, w, h, 14, '#62b8d3') +
  repeat(3, (index) =>
    line(`M${x + w * (0.15 + index * 0.26)} ${y + h * (0.3 + index * 0.2)} q18 -7 36 0`, '#c7ecf4', 4),
  );
