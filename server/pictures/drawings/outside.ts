/*
 * Draws properties and their surroundings as SVG text, from blocks of flats to bare land and a
 * balcony view. Each drawing first takes its colours, sizes and optional parts from chance, then
 * hands one joined string to frame. The order of joining is the order of painting, so sky and
 * distant things come first and whatever stands in front comes last. The value called ground is
 * the height at which the ground begins, and y grows downwards, so buildings subtract from it.
 */
import { circle, type Drawing, ellipse, fade, frame, line, path, rect, repeat, round, shadow, width } from './paint';
import { bush, car, glass, lawn, pavement, plant, pond, sky, tree } from './scenery';

const walls = ['#f1e9dc', '#e4d3bd', '#d7b79c', '#c58e72', '#d5dade', '#f6f4f0', '#c9c2b6', '#b7a08b'];
const woods = ['#9b6b47', '#b98557', '#7d573d'];
const darks = ['#3f4a55', '#4d4a48', '#5a4a40'];

/**
 * The given box is the glass alone; the edge adds 3 on each side, so neighbours need room for it.
 * The pale gleam is a slanted band 0.22 of the width: for w = 100 it covers 0 to 22 at the bottom
 * and 45 to 67 at the top. The middle bar is painted last and so crosses the gleam.
 */
const paned = (x: number, y: number, w: number, h: number, pane: string, edge = '#ffffff') =>
  rect(x - 3, y - 3, w + 6, h + 6, edge) +
  rect(x, y, w, h, pane) +
  path(`M${x} ${y + h} L${x + w * 0.45} ${y} h${w * 0.22} L${x + w * 0.22} ${y + h} z`, '#ffffff', { opacity: 0.28 }) +
  rect(x + w / 2 - 1.5, y, 3, h, edge);

/**
 * The counts keep the windows inside the wall. With ground 520 and top 300, (220 - 40) / 58 gives
 * 3 rows, the last ending 174 below the top and 46 above the ground. A width of 240 gives 4
 * columns, the last ending at 220.
 */
const neighbour = (x: number, w: number, top: number, ground: number, fill: string) =>
  rect(x, top, w, ground - top, fill) +
  repeat(Math.floor((ground - top - 40) / 58), (row) =>
    repeat(Math.floor(w / 60), (column) =>
      rect(x + 18 + column * 58, top + 26 + row * 58, 28, 32, '#ffffff', { opacity: 0.45 }),
    ),
  );

/** A block of flats in its street. */
export const facade: Drawing = (chance) => {
  const ground = 520;
  const [wall, accent, pane] = [chance.pick(walls), chance.pick([...woods, ...darks]), chance.pick(glass)];
  const floors = chance.whole(3, 5);
  const columns = chance.whole(3, 4);
  const floorHeight = 74;
  // Columns are 108 wide with a margin of 20 at each side: 3 make 364 and 4 make 472. The shift by
  // chance in the next line moves the block at most 50 from the middle.
  const w = columns * 108 + 40;
  const x = Math.round(400 - w / 2 + chance.whole(-50, 50));
  // Leaves 84 for the ground floor below the flats. Five floors put the top at 520 - 84 - 370 = 66
  // and three at 214, so more floors or a greater floorHeight soon run out of sky.
  const top = ground - 84 - floors * floorHeight;
  const accentColumn = chance.whole(0, columns - 1);
  const hasBalconies = chance.is(0.75);
  // Row 0 is the highest floor. A window of 76 sits 16 inside its column of 108, which leaves 16
  // on the other side too.
  const floor = (row: number) =>
    repeat(columns, (column) => {
      const [left, up] = [x + 20 + column * 108, top + 14 + row * floorHeight];
      const isAccent = column === accentColumn;
      // Balconies appear only in the accent column. Windows there are 54 high instead of 44, so
      // the glass reaches down to the balcony floor at up + 53. The balcony is joined after the
      // window, so its pale front covers the lower part of it.
      const balcony =
        hasBalconies && isAccent
          ? rect(left - 2, up + 32, 112, 22, '#e9f2f5', { opacity: 0.85 }) +
            rect(left - 4, up + 53, 116, 6, '#ffffff') +
            rect(left - 2, up + 30, 112, 3, '#59636d')
          : '';
      return paned(left + 16, up, 76, isAccent ? 54 : 44, pane, isAccent ? '#3e4650' : '#ffffff') + balcony;
    });
  // The neighbours stand 8 away on either side: the left one ends at x - 230 + 222 = x - 8. The
  // accent strip goes over the wall but under the windows, and the dark tint over the ground floor
  // comes before the doors, so that they keep their own colours.
  return frame(
    sky(chance, ground) +
      neighbour(x - 230, 222, top + chance.whole(50, 150), ground, '#dcd8d0') +
      neighbour(x + w + 8, 240, top + chance.whole(40, 150), ground, '#d3d5d6') +
      rect(x, top - 10, w, ground - top + 10, wall) +
      rect(x + 20 + accentColumn * 108, top - 24, 108, ground - top + 24, accent) +
      rect(x - 8, top - 14, w + 16, 10, '#ffffff') +
      repeat(floors, floor) +
      repeat(floors, (row) => rect(x, top + 6 + (row + 1) * floorHeight, w, 3, '#000000', { opacity: 0.08 })) +
      rect(x, ground - 84, w, 84, '#000000', { opacity: 0.12 }) +
      round(x + 24, ground - 66, 130, 66, 3, '#59636d') +
      repeat(6, (index) => rect(x + 24, ground - 58 + index * 11, 130, 2, '#7d8791')) +
      round(x + w - 118, ground - 70, 76, 70, 3, accent) +
      rect(x + w - 82, ground - 66, 3, 66, '#ffffff', { opacity: 0.5 }) +
      rect(x + w - 130, ground - 78, 100, 8, '#ffffff') +
      pavement(ground) +
      tree(chance, x - chance.whole(30, 90), ground + 12, 1.15) +
      (chance.is(0.7) ? tree(chance, x + w + chance.whole(30, 100), ground + 12, 1.05) : '') +
      bush(chance, x + 184, ground + 4) +
      (chance.is(0.6) ? car(chance, chance.whole(40, 560), 574) : ''),
  );
};

export const villa: Drawing = (chance) => {
  const ground = 430;
  const [wall, accent, pane] = [chance.pick(walls), chance.pick(woods), chance.pick(glass)];
  // The whole house hangs on x, from the roofs and windows to the garden path, so it moves as one.
  // The main part is 300 wide and the wing reaches x + 500, at most 690.
  const x = chance.whole(130, 190);
  const isPitched = chance.is(0.5);
  // Both kinds of roof reach slightly below the wall tops at 230 and 318, which leaves no gap for
  // the sky. The gable's peak at x + 150 is the middle of the main wall.
  const roof = isPitched
    ? path(`M${x - 26} 232 L${x + 150} 146 L${x + 326} 232 z`, '#a2543f') +
      path(`M${x + 270} 322 l30 -44 h190 l34 44 z`, '#a2543f')
    : rect(x - 14, 216, 330, 16, '#fdfcfa') + rect(x + 270, 306, 240, 14, '#fdfcfa');
  // The first three trees are joined before the walls and so stand behind the house. The path
  // starts as wide as the door, 56 at x + 204, and widens to 180 at the lower edge. The pond and
  // the large bush share a place, so only one of them is drawn.
  return frame(
    sky(chance, ground) +
      tree(chance, x - 60, ground, 1.2) +
      tree(chance, x + 540, ground, 1.35) +
      tree(chance, x + 460, ground, 0.9) +
      rect(x, 230, 300, 200, wall) +
      rect(x + 290, 318, 210, 112, accent) +
      roof +
      paned(x + 26, 258, 110, 58, pane, '#3e4650') +
      paned(x + 170, 258, 100, 58, pane, '#3e4650') +
      rect(x + 14, 326, 270, 7, '#ffffff') +
      paned(x + 26, 346, 148, 80, pane, '#3e4650') +
      round(x + 204, 346, 56, 84, 2, accent) +
      circle(x + 250, 390, 3, '#f2e2b8') +
      paned(x + 318, 344, 154, 80, pane, '#f7f4ee') +
      lawn(chance, ground) +
      path(`M${x + 204} ${ground} h56 l60 170 h-180 z`, '#e6dfd2') +
      (chance.is(0.65) ? pond(x + 330, 476, 250, 72) : bush(chance, x + 380, 500, 1.4)) +
      bush(chance, x + 20, ground + 10) +
      bush(chance, x + 300, ground + 10) +
      bush(chance, 70, 540, 1.6),
  );
};

export const old: Drawing = (chance) => {
  const ground = 500;
  const brick = chance.pick(['#c79a72', '#b9825f', '#cfa67f']);
  const door = chance.pick(['#4f7f83', '#7a4d3a', '#3f6a8a']);
  // Takes the upper left corner of a window 64 wide and 96 high: the sides rise 62 and the arch
  // adds 34. The pane is set 7 in from the sides, and the bars go on last.
  const arch = (x: number, y: number) =>
    path(`M${x} ${y + 96} v-62 a32 34 0 0 1 64 0 v62 z`, '#f0e3cd') +
    path(`M${x + 7} ${y + 92} v-56 a25 27 0 0 1 50 0 v56 z`, '#8fb2bd') +
    line(`M${x + 32} ${y + 9} v83 M${x + 7} ${y + 50} h50`, '#f0e3cd', 4);
  // The front mirrors around 400: windows at 150 and 250 answer those at 586 and 486, each 64
  // wide, and the door spans 352 to 448. Moving one window means moving its partner.
  return frame(
    sky(chance, ground) +
      rect(110, 236, 580, 264, brick) +
      repeat(12, (row) => rect(110, 256 + row * 21, 580, 2, '#000000', { opacity: 0.07 })) +
      rect(98, 222, 604, 18, '#a87b58') +
      repeat(19, (index) => rect(112 + index * 31, 240, 16, 9, '#a87b58')) +
      [150, 250, 486, 586].map((x) => arch(x, 296)).join('') +
      path('M352 500 v-150 a48 50 0 0 1 96 0 v150 z', '#f0e3cd') +
      path('M362 500 v-146 a38 40 0 0 1 76 0 v146 z', door) +
      line('M400 318 v180', '#ffffff', 2, { opacity: 0.5 }) +
      circle(392, 420, 4, '#e6cf97') +
      pavement(ground) +
      tree(chance, 78, 512, 1.3) +
      tree(chance, 736, 512, 1.1),
  );
};

export const garden: Drawing = (chance) => {
  const ground = 350;
  // Trees stand 148 apart, from 30 to 770, each shifted by up to 20 so that the row does not look
  // ruled.
  const row = (y: number, size: number) =>
    repeat(6, (index) => tree(chance, 30 + index * 148 + chance.whole(-20, 20), y, size));
  // Depth comes from size and place: small trees at the far edge, larger ones lower down, and a
  // path that widens from 60 to 300 towards the viewer. The flowers stay within 20 to 250 across,
  // left of the shelter and the pond.
  return frame(
    sky(chance, ground, true) +
      row(ground + 14, 0.7) +
      lawn(chance, ground) +
      path('M360 350 q-30 110 -150 250 h300 q-30 -130 -90 -250 z', '#e8dfcd') +
      path('M508 356 l92 -54 l92 54 z', '#9b6b47') +
      rect(524, 356, 8, 84, '#7d573d') +
      rect(668, 356, 8, 84, '#7d573d') +
      rect(520, 414, 160, 8, '#b98557') +
      tree(chance, 110, 486, 1.5) +
      tree(chance, 742, 560, 1.7) +
      pond(530, 486, 150, 46) +
      repeat(8, () =>
        circle(chance.whole(20, 250), chance.whole(500, 590), 5, chance.pick(['#e98d8d', '#f3c969', '#ffffff'])),
      ),
  );
};

export const land: Drawing = (chance) => {
  const ground = 360;
  // The two colours are picked as a pair, so the far and near ground always match.
  const [far, near] = chance.pick([
    ['#d8c79b', '#c3ab78'],
    ['#b8c98a', '#9ab26f'],
    ['#dcc9a6', '#cdb48b'],
  ]);
  // The plot's four corners are written three times, for the pale fill, the dashed border and the
  // posts, and must be changed together. Each post starts 42 above its corner and ends 2 below it.
  // The grass tufts are strewn without regard to the border.
  return frame(
    sky(chance, ground, true) +
      fade(0, ground, width, 240, far, near) +
      path('M140 420 L640 404 L780 560 L40 584 z', '#ffffff', { opacity: 0.2 }) +
      line('M140 420 L640 404 L780 560 L40 584 z', '#c25b4e', 4, { 'stroke-dasharray': '14 12' }) +
      [
        [140, 420],
        [640, 404],
        [780, 560],
        [40, 584],
      ]
        .map(([x, y]) => rect(x - 4, y - 42, 8, 44, '#f5efe2') + rect(x - 4, y - 42, 8, 12, '#c25b4e'))
        .join('') +
      repeat(16, () => line(`M${chance.whole(60, 740)} ${chance.whole(430, 580)} q4 -14 9 -2`, '#7f8f57', 3)) +
      tree(chance, 700, 380, 0.6) +
      tree(chance, 60, 384, 0.7) +
      bush(chance, 560, 384, 0.7),
  );
};

export const shed: Drawing = (chance) => {
  const ground = 470;
  // The trim colours the roof edge, the window frames and the van's box alike.
  const [wall, trim] = chance.pick([
    ['#c9d3db', '#4c7396'],
    ['#dcd9cf', '#a2543f'],
    ['#cfd8cf', '#4f8a5c'],
  ]);
  // The yard is painted before the van so that the van stands on it. The box ends at 650, where
  // the cab begins, and both have their lower edge at 536; the wheels are centred just below, at
  // 538. The shutter's nine slats end at 461, inside the door that closes at 470.
  return frame(
    sky(chance, ground) +
      path('M90 470 V250 L400 166 L710 250 V470 z', wall) +
      repeat(20, (index) => rect(106 + index * 31, 250, 2, 220, '#000000', { opacity: 0.06 })) +
      path('M74 258 L400 168 L726 258 l0 -18 L400 148 L74 240 z', trim) +
      round(300, 310, 200, 160, 3, '#6f7b86') +
      repeat(9, (index) => rect(300, 322 + index * 17, 200, 3, '#8c98a3')) +
      [130, 206, 532, 608].map((x) => paned(x, 330, 52, 40, '#bcd9e6', trim)).join('') +
      fade(0, ground, width, 130, '#c4c2bc', '#a9a8a4') +
      shadow(620, 548, 120, 10) +
      rect(520, 470, 130, 66, trim) +
      path('M650 490 h44 l24 26 v20 h-68 z', '#f2f4f5') +
      rect(662, 496, 26, 18, '#9cc4da') +
      [548, 622, 694].map((x) => circle(x, 538, 15, '#2b333c') + circle(x, 538, 6, '#c5ccd3')).join(''),
  );
};

export const yard: Drawing = (chance) => {
  const ground = 350;
  // A crate is 60 wide and 48 high, which the stack below depends on: the upper one sits at 430 -
  // 48 = 382, and its x of 122 centres it over the two at 90 and 154.
  const crate = (x: number, y: number) =>
    rect(x, y, 60, 48, '#c79a6b') + line(`M${x + 4} ${y + 4} l52 40 M${x + 56} ${y + 4} l-52 40`, '#a67d52', 4);
  // The dashed lines run from 220 apart at the lower edge to 90 at the far end, which makes the
  // ground seem to recede.
  return frame(
    sky(chance, ground) +
      rect(0, 296, width, 60, '#d8cdbb') +
      repeat(14, (index) => rect(index * 60, 288, 10, 68, '#c2b5a0')) +
      rect(60, 210, 250, 146, '#cfd8df') +
      path('M46 214 L185 166 L324 214 z', '#7d8a96') +
      round(130, 270, 110, 86, 2, '#6f7b86') +
      fade(0, 356, width, 244, '#cdc9bf', '#b3afa6') +
      line('M420 600 L470 360 M640 600 L560 360', '#ffffff', 5, { opacity: 0.5, 'stroke-dasharray': '24 18' }) +
      crate(90, 430) +
      crate(154, 430) +
      crate(122, 382) +
      tree(chance, 700, 372, 1.1) +
      car(chance, 560, 500),
  );
};

const signs = ['#c25b4e', '#3f7d8c', '#d29b3e', '#56735a', '#6a5a8c'];

export const street: Drawing = (chance) => {
  const ground = 500;
  // The pane colour is picked inside the loop, so windows differ from one another, while the block
  // of flats picks one for the whole front.
  return frame(
    sky(chance, ground, false) +
      rect(0, 130, width, 370, '#e2d8c8') +
      repeat(2, (row) => repeat(7, (column) => paned(36 + column * 112, 156 + row * 84, 62, 50, chance.pick(glass)))) +
      repeat(3, (index) => {
        // Shops are 240 wide and 262 apart, starting at 18, 280 and 542. The awning's eight
        // stripes of 31.5 make 252, which overhangs the shop by 6 on each side. Goods are 16 high
        // and start 16 above their shelf, so they stand on it.
        const [x, colour] = [18 + index * 262, chance.pick(signs)];
        return (
          rect(x, 318, 240, 182, '#4b545d') +
          rect(x + 10, 362, 150, 138, '#f4e7c6') +
          rect(x + 170, 362, 60, 138, '#d9e8ee') +
          repeat(
            3,
            (shelf) =>
              rect(x + 22, 400 + shelf * 30, 126, 4, '#b98557') +
              repeat(5, (item) =>
                round(x + 26 + item * 25, 384 + shelf * 30, 14, 16, 3, chance.pick(signs), { opacity: 0.8 }),
              ),
          ) +
          repeat(8, (stripe) =>
            path(`M${x - 6 + stripe * 31.5} 322 h31.5 v30 a15.7 12 0 0 1 -31.5 0 z`, stripe % 2 ? '#ffffff' : colour),
          )
        );
      }) +
      pavement(ground) +
      tree(chance, chance.whole(240, 560), 514, 1),
  );
};

export const balcony: Drawing = (chance) => {
  // The foot stays at 430 whatever the height, as the top is 430 - h. One band of windows is drawn
  // for each full 24 of height: h = 60 gives 2, ending at 411, above the foot.
  const tower = (x: number) => {
    const [w, h] = [chance.whole(40, 84), chance.whole(60, 210)];
    return (
      rect(x, 430 - h, w, h, chance.pick(['#d9dde0', '#cfd2d2', '#e3ddd2', '#c3cbd2'])) +
      repeat(Math.floor(h / 24), (row) => rect(x + 8, 440 - h + row * 24, w - 16, 7, '#9cb3c2', { opacity: 0.6 }))
    );
  };
  // Towers start every 64 and are 40 to 84 wide, so some overlap and others leave gaps. The glass
  // and its rail come after the city and before the furniture, which puts the view behind the pane
  // and the seat in front. Lamp cords start above the picture at -10 and end 2 inside their bulbs,
  // so no gap shows.
  return frame(
    sky(chance, 430, true) +
      repeat(13, (index) => tower(index * 64 - 10)) +
      repeat(8, (index) => circle(index * 110 + 20, 442, 40, '#6aa06c')) +
      fade(0, 470, width, 130, '#cdbb9f', '#b8a383') +
      rect(0, 350, width, 122, '#e8f4f8', { opacity: 0.42 }) +
      rect(0, 344, width, 8, '#4d565f') +
      repeat(6, (index) => rect(index * 158, 350, 5, 122, '#4d565f')) +
      plant(90, 560, 1.2) +
      shadow(560, 566, 130) +
      round(470, 470, 150, 60, 14, '#f1ece4') +
      round(462, 420, 166, 70, 16, '#e3dccf') +
      ellipse(690, 500, 50, 12, '#8a6546') +
      rect(686, 504, 8, 54, '#6d4f38') +
      circle(684, 490, 9, '#ffffff') +
      line('M640 -10 V110 M700 -10 V80', '#4d565f', 3) +
      circle(640, 122, 14, '#ffe7a6') +
      circle(700, 92, 14, '#ffe7a6'),
  );
};
