/*
 * Draws interiors, a floor plan and a plot as 800 by 600 pictures. All but the plot start by
 * picking one colour set, which is handed to the furniture helpers so that the pieces of a picture
 * match. Most interiors lay down the empty room first, then windows and wall pieces, then
 * furniture from back to front, since later shapes cover earlier ones. Chance varies colours,
 * optional pieces and sometimes the side things stand on, while positions are fixed numbers tuned
 * to fit each other.
 */
import type { Chance } from '../../chance';
import { circle, type Drawing, ellipse, fade, frame, line, path, rect, repeat, round, shadow, width } from './paint';
import { glass, plant } from './scenery';

interface Look {
  wall: string;
  /**
   * The near colour comes first, but fade takes its top colour first, so callers pass floor[1] and
   * then floor[0].
   */
  floor: [near: string, far: string];
  accent: string;
  soft: string;
  wood: string;
}

const looks: Look[] = [
  { wall: '#f3eee6', floor: ['#cfa97f', '#e0c19c'], accent: '#3f7d8c', soft: '#dfe9ea', wood: '#a97a52' },
  { wall: '#e9eef0', floor: ['#b98d66', '#d2ab84'], accent: '#c9745a', soft: '#f4ddd2', wood: '#8e6444' },
  { wall: '#eef0e6', floor: ['#d9d4c9', '#ebe8e0'], accent: '#6b8f71', soft: '#e2ecdf', wood: '#b98a5e' },
  { wall: '#f6f0ea', floor: ['#a67c58', '#c39a74'], accent: '#d19c3c', soft: '#f6e8c8', wood: '#7d573d' },
  { wall: '#ece9f0', floor: ['#cbb79e', '#dfd0bb'], accent: '#6a6a9c', soft: '#e3e2f0', wood: '#9b7350' },
  { wall: '#e4e9ea', floor: ['#c7c9c9', '#dfe1e1'], accent: '#37536b', soft: '#d5e0e8', wood: '#8a6a4f' },
];

/**
 * The wall ends and the floor begins here; the floor fades use a height of 180 to reach the bottom
 * edge at 600.
 */
const floorLine = 420;

/** An empty room: its back wall and a floor of planks or tiles that runs towards the viewer. */
function room(look: Look, chance: Chance) {
  // Seams spread from the middle: each starts 74 from the next at the wall and is 2.1 times as far
  // from x 400 at the bottom. Index 7 runs from 474 to 555.4, while index 6 is vertical. Seams
  // beyond the picture's sides are cut off by the frame.
  const boards = repeat(13, (index) => {
    const x = (index - 6) * 74;
    return line(`M${400 + x} ${floorLine} L${400 + x * 2.1} 600`, '#000000', 1.5, { opacity: 0.08 });
  });
  // Half of the rooms get cross joints, which turn the planks into tiles. Their gaps grow from 26
  // to 36 to 50 towards the viewer to give depth.
  const joints = chance.is(0.5)
    ? [446, 482, 532].map((y) => rect(0, y, width, 1.5, '#000000', { opacity: 0.07 })).join('')
    : '';
  // The opaque floor must come before the seams and joints, or it would hide them. The skirting
  // comes last and covers the 12 units just above the floor line.
  return (
    rect(0, 0, width, floorLine, look.wall) +
    rect(0, 0, width, 22, '#ffffff', { opacity: 0.7 }) +
    fade(0, floorLine, width, 180, look.floor[1], look.floor[0]) +
    boards +
    joints +
    rect(0, floorLine - 12, width, 12, '#ffffff')
  );
}

/**
 * Paints a window with a view. The given box is the glass; the white frame reaches 8 further on
 * each side, so neighbours need that much room.
 */
function outlook(chance: Chance, x: number, y: number, w: number, h: number) {
  const pane = chance.pick(glass);
  const hill = y + h * 0.62;
  // The buildings differ in height but share a foot: index 1 starts at 0.66 + 0.06 = 0.72 of the
  // height and is 0.28 tall, which ends exactly at the bottom of the glass. The bar and the
  // slanted glint come last, so that they lie over the view.
  return (
    rect(x - 8, y - 8, w + 16, h + 16, '#ffffff') +
    fade(x, y, w, h, pane, '#f1f8fa') +
    path(
      `M${x} ${y + h} V${hill} L${x + w * 0.3} ${y + h * 0.34} L${x + w * 0.52} ${y + h * 0.56} L${x + w * 0.76} ${y + h * 0.3} L${x + w} ${hill} V${y + h} z`,
      '#a9bccb',
    ) +
    repeat(5, (index) =>
      rect(
        x + w * (0.04 + index * 0.2),
        y + h * (0.66 + (index % 3) * 0.06),
        w * 0.13,
        h * (0.34 - (index % 3) * 0.06),
        '#dfe2e0',
      ),
    ) +
    rect(x + w / 2 - 3, y, 6, h, '#ffffff') +
    path(`M${x + w * 0.1} ${y + h} L${x + w * 0.4} ${y} h${w * 0.1} L${x + w * 0.2} ${y + h} z`, '#ffffff', {
      opacity: 0.22,
    })
  );
}

/**
 * Takes the x and width of the window it belongs to and must be painted after it, because each
 * curtain covers 14 units of the glass. The rail is fixed at y 62, so the window has to start
 * lower. The cloth ends at 64 + 346 = 410, just above the floor line.
 */
const curtains = (x: number, w: number, colour: string) =>
  line(`M${x - 40} 62 H${x + w + 40}`, '#6d5a48', 6) +
  [x - 36, x + w - 14]
    .map(
      (left) =>
        rect(left, 64, 50, floorLine - 74, colour) +
        repeat(4, (index) => rect(left + 5 + index * 12, 64, 3, floorLine - 74, '#000000', { opacity: 0.07 })),
    )
    .join('');

function art(chance: Chance, look: Look, x: number, y: number, w = 90, h = 110) {
  // All three motifs are built before one is picked; none of them asks chance, so the unused ones
  // cost no draws. The bars of the second motif end level: with h 110 they start at 22, 34 and 46
  // and are 60, 48 and 36 tall, so each ends at 82.
  const inside = chance.pick([
    circle(x + w / 2, y + h * 0.42, w * 0.22, look.accent) +
      path(`M${x + 8} ${y + h - 8} q${w * 0.3} -46 ${w - 16} -22 v22 z`, look.wood, { opacity: 0.7 }),
    repeat(3, (index) =>
      rect(
        x + 14 + index * (w * 0.26),
        y + 22 + index * 12,
        w * 0.18,
        h - 50 - index * 12,
        index % 2 ? look.wood : look.accent,
        { opacity: 0.8 },
      ),
    ),
    path(
      `M${x + 8} ${y + h - 8} L${x + w * 0.4} ${y + h * 0.35} L${x + w * 0.62} ${y + h * 0.66} L${x + w * 0.8} ${y + h * 0.45} L${x + w - 8} ${y + h - 8} z`,
      look.accent,
    ),
  ]);
  return rect(x - 5, y - 5, w + 10, h + 10, look.wood) + rect(x, y, w, h, '#fdfbf7') + inside;
}

/**
 * Hangs from the top edge. The drop is the length of the cord, and the lit rim reaches 40 below
 * it, so a drop of 66 ends at 106.
 */
const lamp = (x: number, drop: number, colour: string) =>
  line(`M${x} 0 V${drop}`, '#59626b', 3) +
  path(`M${x - 34} ${drop + 34} q4 -36 34 -36 q30 0 34 36 z`, colour) +
  ellipse(x, drop + 35, 26, 5, '#fff0bd');

/**
 * Stands at a fixed height with its foot at y 478. The pole runs 6 units up into the shade, which
 * is painted later and hides its end.
 */
const standingLamp = (x: number, colour: string) =>
  shadow(x, 478, 30, 6) +
  rect(x - 3, 240, 6, 236, '#6d5a48') +
  rect(x - 20, 472, 40, 6, '#6d5a48') +
  path(`M${x - 38} 246 l16 -56 h44 l16 56 z`, colour);

/**
 * The point x, y is the top left of the backrest's box; the feet reach y + 130, where the shadow
 * lies.
 */
function sofa(x: number, y: number, w: number, colour: string, cushion: string) {
  const seats = w > 240 ? 3 : 2;
  // The 60 taken off leaves room for the arms. A width of 300 gives three seats of 80, each drawn
  // 75 wide to leave a gap; a width of 250 also gets three, of about 63.
  const seat = (w - 60) / seats;
  // The two loose cushions turn about a point near their own middle. Without that point SVG would
  // rotate them about the picture's origin and move them away from the sofa.
  return (
    shadow(x + w / 2, y + 128, w / 2 + 14, 12) +
    rect(x + 22, y + 112, 10, 18, '#5a4636') +
    rect(x + w - 32, y + 112, 10, 18, '#5a4636') +
    round(x + 16, y, w - 32, 90, 18, colour) +
    round(x, y + 34, 40, 84, 16, colour) +
    round(x + w - 40, y + 34, 40, 84, 16, colour) +
    rect(x + 24, y + 62, w - 48, 54, colour) +
    repeat(seats, (index) => round(x + 32 + index * seat, y + 60, seat - 5, 30, 9, '#ffffff', { opacity: 0.2 })) +
    round(x + 44, y + 26, 50, 46, 10, cushion, { transform: `rotate(-9 ${x + 70} ${y + 50})` }) +
    round(x + w - 96, y + 26, 50, 46, 10, '#ffffff', { opacity: 0.85, transform: `rotate(8 ${x + w - 70} ${y + 50})` })
  );
}

export const living: Drawing = (chance) => {
  const look = chance.pick(looks);
  const left = chance.is(0.5);
  // The window takes one half and the sofa and pictures the other. The two places mirror each
  // other about x 400: 96 to 376, or 424 to 704.
  const windowAt = left ? 96 : 424;
  const sofaColour = chance.pick([look.accent, '#d9d3c8', '#8d979e', '#c9b79f']);
  // Keeps the cushion from vanishing on a sofa of the same colour.
  const cushion = sofaColour === look.accent ? look.soft : look.accent;
  // The rug is painted before the sofa and the low table so that both stand on it. The hanging and
  // the standing lamp exclude each other, and the standing one goes to the sofa's side.
  return frame(
    room(look, chance) +
      outlook(chance, windowAt, 92, 280, 262) +
      curtains(windowAt, 280, chance.pick([look.soft, '#ffffff', '#e9dfcf'])) +
      art(chance, look, left ? 500 : 110, 120, 96, 120) +
      (chance.is(0.6) ? art(chance, look, left ? 624 : 236, 140, 76, 90) : '') +
      (chance.is(0.6) ? lamp(400, chance.whole(30, 60), look.accent) : standingLamp(left ? 742 : 58, look.soft)) +
      ellipse(400, 540, 290, 46, look.soft) +
      ellipse(400, 540, 250, 36, '#ffffff', { opacity: 0.35 }) +
      sofa(left ? 412 : 92, 338, 300, sofaColour, cushion) +
      plant(left ? 70 : 732, 476, 1.15) +
      shadow(400, 566, 100, 8) +
      round(310, 510, 180, 14, 7, look.wood) +
      line('M334 524 l-8 40 M466 524 l8 40', look.wood, 8) +
      round(352, 500, 50, 10, 2, look.accent) +
      circle(440, 498, 11, '#ffffff'),
  );
};

export const kitchen: Drawing = (chance) => {
  const look = chance.pick(looks);
  const front = chance.pick([look.accent, '#f7f6f3', '#dcd6cb', look.wood, '#59656e']);
  const handle = front === '#f7f6f3' ? '#8b949b' : '#f2ead9';
  // The height tells wall units from base units: above y 250 the handle sits near the lower edge,
  // below it near the upper edge. A wall unit at 84 that is 122 tall gets its handle at 188, a
  // base unit at 316 gets it at 328.
  const cabinet = (x: number, y: number, w: number, h: number) =>
    round(x + 2, y + 2, w - 4, h - 4, 3, front) +
    rect(x + 2, y + h - 8, w - 4, 4, '#000000', { opacity: 0.08 }) +
    round(x + w / 2 - 14, y > 250 ? y + 12 : y + h - 18, 28, 4, 2, handle);
  const tile = chance.pick(['#ffffff', look.soft]);
  // The window takes the place of the two wall units on the right, which span 418 to 590; with its
  // frame it fills 422 to 588.
  const hasWindow = chance.is(0.55);
  // Every second row of tiles is shifted by 20, half a tile, to form a brick pattern. The hood at
  // 286 to 394 sits over the oven at 284 to 396, and the worktop stops at 618, before the fridge
  // at 626. The island takes the accent colour unless the cabinets already have it, and the stools
  // come last because they stand in front.
  return frame(
    room(look, chance) +
      rect(60, 206, 680, 94, tile) +
      repeat(
        3,
        (row) =>
          repeat(17, (column) =>
            rect(60 + column * 40 + (row % 2) * 20, 206 + row * 31, 1.5, 31, '#000000', { opacity: 0.08 }),
          ) + rect(60, 206 + row * 31, 680, 1.5, '#000000', { opacity: 0.08 }),
      ) +
      repeat(2, (index) => cabinet(60 + index * 96, 84, 96, 122)) +
      path('M286 206 h108 l-18 -50 h-72 z', '#b9c1c7') +
      rect(316, 22, 48, 134, '#cbd2d7') +
      (hasWindow ? outlook(chance, 430, 92, 150, 112) : repeat(2, (index) => cabinet(418 + index * 86, 84, 86, 122))) +
      rect(52, 300, 566, 14, '#f5f3ef') +
      rect(52, 312, 566, 3, '#000000', { opacity: 0.12 }) +
      repeat(2, (index) => cabinet(60 + index * 110, 316, 110, 118)) +
      round(284, 318, 112, 114, 4, '#3c444c') +
      round(296, 350, 88, 64, 5, '#6b7782') +
      repeat(4, (index) => circle(304 + index * 24, 334, 5, '#dfe4e8')) +
      repeat(2, (index) => cabinet(400 + index * 106, 316, 106, 118)) +
      round(626, 92, 118, 342, 8, '#d3d9dd') +
      rect(626, 218, 118, 3, '#a9b2b8') +
      round(640, 160, 5, 46, 2, '#8b949b') +
      round(640, 234, 5, 70, 2, '#8b949b') +
      round(318, 288, 44, 12, 3, '#59626b') +
      line('M500 300 v-26 q0 -12 14 -12 q12 0 12 12', '#9aa4ab', 5) +
      circle(90, 288, 13, '#d27a58') +
      circle(112, 290, 11, '#e3b04b') +
      lamp(270, 66, look.accent) +
      lamp(530, 66, look.accent) +
      shadow(400, 592, 260, 12) +
      rect(180, 486, 440, 14, look.wood) +
      rect(200, 500, 400, 90, front === look.accent ? '#f3f1ec' : look.accent) +
      repeat(
        3,
        (index) =>
          round(236 + index * 130, 514, 68, 12, 5, look.wood) +
          line(`M${246 + index * 130} 526 l-8 74 M${294 + index * 130} 526 l8 74`, '#4d565f', 5),
      ) +
      plant(566, 486, 0.42, '#ffffff'),
  );
};

export const bedroom: Drawing = (chance) => {
  const look = chance.pick(looks);
  const left = chance.is(0.5);
  // The bed is 380 wide and keeps to the side away from the window; the pictures, tables and
  // pillows are placed relative to this edge, so they move with it.
  const bedX = left ? 300 : 120;
  // A bedside table with its lamp. The offsets used below, -74 and +392, leave a gap of 12 on
  // either side of the bed, as the table is 62 wide.
  const night = (x: number) =>
    round(x, 376, 62, 66, 4, look.wood) +
    circle(x + 31, 408, 4, '#f2ead9') +
    rect(x + 28, 344, 6, 32, '#6d5a48') +
    path(`M${x + 8} 348 l10 -34 h26 l10 34 z`, look.soft);
  // The bed is layered from headboard to mattress, pillows, cushion, blanket and throw. The
  // blanket is 368 wide against the mattress's 360 and ends at 556 against 552, so it hangs over
  // by 4 at the sides and foot. Its lower edge, 16 + 336 + 16, has to add up to that width for the
  // sides to stay straight.
  return frame(
    room(look, chance) +
      outlook(chance, left ? 60 : 580, 104, 160, 210) +
      curtains(left ? 60 : 580, 160, look.soft) +
      art(chance, look, bedX + 64, 84, 84, 96) +
      art(chance, look, bedX + 232, 84, 84, 96) +
      ellipse(bedX + 190, 566, 260, 30, look.soft) +
      night(bedX - 74) +
      night(bedX + 392) +
      round(bedX, 252, 380, 180, 16, chance.pick([look.accent, look.wood, '#b7ada0'])) +
      shadow(bedX + 190, 560, 210, 12) +
      round(bedX + 10, 372, 360, 180, 14, '#fbfaf7') +
      round(bedX + 40, 336, 136, 62, 20, '#ffffff') +
      round(bedX + 204, 336, 136, 62, 20, '#ffffff') +
      round(bedX + 132, 356, 116, 46, 16, look.accent) +
      path(`M${bedX + 6} 430 q190 -22 368 0 v110 q0 16 -16 16 h-336 q-16 0 -16 -16 z`, look.soft) +
      path(`M${bedX + 6} 480 q190 -18 368 0 v46 q-190 -16 -368 0 z`, look.accent, { opacity: 0.85 }) +
      (chance.is(0.6) ? plant(left ? 246 : 546, 462, 0.8) : ''),
  );
};

export const bathroom: Drawing = (chance) => {
  const look = chance.pick(looks);
  const tile = chance.pick([look.soft, '#f2f1ee', '#dfe6e6']);
  // Only the chosen branch is built: a bathtub, or a glass shower in which the seven streams are
  // 60, 86 or 112 long in turn.
  const bath = chance.is(0.55)
    ? shadow(600, 536, 150) +
      path('M452 408 h300 q-4 120 -70 124 h-160 q-66 -4 -70 -124 z', '#ffffff') +
      round(442, 396, 320, 18, 9, '#f4f5f5') +
      line('M720 396 v-60 q0 -18 -22 -18', '#9aa4ab', 7)
    : rect(470, 60, 270, 440, '#d9ecf2', { opacity: 0.55 }) +
      rect(470, 60, 6, 440, '#9aa4ab') +
      rect(734, 60, 6, 440, '#9aa4ab') +
      line('M600 90 v-20 M560 96 h80', '#7d8790', 8) +
      repeat(7, (index) => line(`M${566 + index * 12} 112 v${60 + (index % 3) * 26}`, '#ffffff', 2, { opacity: 0.8 }));
  // Does not use room, because the wall is tiled here; the wall, a grid of 70 and the floor are
  // painted directly, without skirting. The mirror is a wooden disc with a glass one 8 units
  // smaller on top. The bath goes in after the wall, or the tiles would hide it.
  return frame(
    rect(0, 0, width, floorLine, tile) +
      repeat(6, (row) => rect(0, row * 70, width, 2, '#ffffff')) +
      repeat(12, (column) => rect(column * 70, 0, 2, floorLine, '#ffffff')) +
      fade(0, floorLine, width, 180, look.floor[1], look.floor[0]) +
      circle(230, 164, 92, look.wood) +
      circle(230, 164, 84, '#d8eaf0') +
      path('M176 214 L256 92 h28 L196 222 z', '#ffffff', { opacity: 0.5 }) +
      round(80, 320, 300, 16, 4, '#ffffff') +
      round(92, 336, 276, 110, 4, look.wood) +
      rect(229, 336, 2, 110, '#000000', { opacity: 0.15 }) +
      path('M164 292 h132 q-6 30 -30 30 h-72 q-24 0 -30 -30 z', '#fdfdfc') +
      line('M230 290 v-24 q0 -10 18 -8', '#9aa4ab', 6) +
      round(104, 296, 16, 24, 4, look.accent) +
      circle(344, 308, 12, '#6aa583') +
      lamp(230, 8, look.soft) +
      bath +
      round(398, 250, 44, 90, 4, look.accent) +
      rect(392, 248, 56, 5, '#9aa4ab') +
      ellipse(250, 530, 130, 20, look.soft) +
      plant(420, 500, 0.55),
  );
};

export const lobby: Drawing = (chance) => {
  const look = chance.pick(looks);
  const panel = chance.pick([look.wood, '#cfc4b4', look.accent]);
  // The spread makes a copy with a stone-like floor, so the shared colour set stays as it is for
  // later drawings. The window's frame reaches 130 + 286 + 8 = 424, just past the floor line, so
  // it reads as glazing down to the ground.
  return frame(
    room({ ...look, floor: ['#d6cfc4', '#efeae2'] }, chance) +
      repeat(5, (index) => rect(40 + index * 160, 40, 80, 380, panel, { opacity: 0.55 })) +
      repeat(3, (index) => lamp(220 + index * 180, 40 + (index % 2) * 26, '#e3b04b')) +
      outlook(chance, 300, 130, 200, 286) +
      shadow(164, 520, 140, 10) +
      round(40, 410, 250, 108, 6, look.wood) +
      round(30, 398, 270, 16, 4, '#fbfaf7') +
      round(90, 362, 62, 38, 4, '#3c444c') +
      sofa(498, 380, 250, look.accent, look.soft) +
      plant(448, 470, 0.9) +
      plant(772, 474, 0.9),
  );
};

const goods = ['#c25b4e', '#3f7d8c', '#d29b3e', '#56735a', '#e9dfcf', '#8c6f9c'];

export const shop: Drawing = (chance) => {
  const look = chance.pick(looks);
  // Goods alternate in height but stand level: on the first shelf an even item starts at 146 and
  // is 38 tall, an odd one starts at 136 and is 48 tall, and both end at 184, the shelf's bottom.
  // Each item picks its own colour, 40 picks in all. The till and the plant stand on the counter
  // top at 440.
  return frame(
    room({ ...look, floor: ['#cfcdc8', '#e9e7e2'] }, chance) +
      repeat(3, (index) => lamp(170 + index * 230, 26, look.accent)) +
      [60, 550]
        .map(
          (x) =>
            rect(x, 110, 190, 310, look.wood) +
            repeat(
              4,
              (shelf) =>
                rect(x + 10, 122 + shelf * 74, 170, 62, '#fbf7ef') +
                repeat(5, (item) =>
                  round(
                    x + 16 + item * 33,
                    146 + shelf * 74 - (item % 2) * 10,
                    24,
                    38 + (item % 2) * 10,
                    4,
                    chance.pick(goods),
                  ),
                ),
            ),
        )
        .join('') +
      outlook(chance, 292, 96, 216, 320) +
      shadow(400, 560, 190, 10) +
      round(230, 452, 340, 106, 6, look.accent) +
      round(220, 440, 360, 16, 4, '#fbfaf7') +
      round(440, 402, 60, 38, 4, '#3c444c') +
      plant(276, 440, 0.5),
  );
};

export const hall: Drawing = (chance) => {
  const look = chance.pick(looks);
  // A round table seen slightly from above, where x, y is the middle of its top. Nearly all
  // offsets scale with size; the cloth flares by 10 * size on each side, which is why its lower
  // edge is 144 against 124 above.
  const table = (x: number, y: number, size: number) =>
    shadow(x, y + 66 * size, 80 * size, 9) +
    path(`M${x - 62 * size} ${y} h${124 * size} l${10 * size} ${64 * size} h${-144 * size} z`, '#ffffff') +
    ellipse(x, y, 66 * size, 14 * size, look.soft) +
    circle(x, y - 16 * size, 13 * size, look.accent) +
    circle(x + 14 * size, y - 10 * size, 10 * size, '#e98d8d');
  // Pillars, windows and chandeliers share a step of 210, and each chandelier hangs at 183, 393 or
  // 603, the middle of its window. The small tables are painted first and the larger ones lower
  // down and later, so that they seem nearer.
  return frame(
    room(look, chance) +
      repeat(
        4,
        (index) =>
          rect(60 + index * 210, 40, 36, 380, '#ffffff') +
          rect(50 + index * 210, 40, 56, 14, look.wood) +
          rect(50 + index * 210, 400, 56, 20, look.wood),
      ) +
      repeat(3, (index) => outlook(chance, 126 + index * 210, 110, 114, 250)) +
      repeat(
        3,
        (index) =>
          line(`M${183 + index * 210} 0 v40`, '#8a6a4f', 3) +
          repeat(5, (bulb) => circle(143 + index * 210 + bulb * 20, 52 + (bulb % 2) * 8, 7, '#ffe7a6')),
      ) +
      table(180, 430, 0.8) +
      table(400, 424, 0.8) +
      table(620, 430, 0.8) +
      table(270, 500, 1.1) +
      table(550, 500, 1.1),
  );
};

export const pool: Drawing = (chance) => {
  const look = chance.pick(looks);
  // The pale edge and the water are trapezoids that widen towards the viewer. Each ripple is 88
  // long, so a start between 150 and 560 ends by 648 and stays inside the water even at the
  // topmost ripple, where it is narrowest.
  return frame(
    room({ ...look, floor: ['#e6ded0', '#f4efe6'] }, chance) +
      repeat(4, (index) => outlook(chance, 40 + index * 188, 70, 156, 300)) +
      path('M130 446 H670 L790 600 H10 z', '#ffffff') +
      path('M152 456 H648 L750 600 H50 z', '#58b4d1') +
      repeat(9, (index) =>
        line(`M${chance.whole(150, 560)} ${476 + index * 13} q22 -8 44 0 t44 0`, '#bfe8f2', 4, { opacity: 0.8 }),
      ) +
      plant(70, 450, 0.9) +
      plant(736, 450, 0.9),
  );
};

/** A floor plan: rooms, doors and furniture from above. */
export const plan: Drawing = (chance) => {
  const look = chance.pick(looks);
  const ink = '#46525d';
  // The flat always fills 90 to 710 by 70 to 530. This is the wall between the two upper rooms,
  // and splitY is the wall between the upper and lower ones.
  const splitX = chance.whole(420, 500);
  const splitY = chance.whole(250, 330);
  // Maps x to 800 - x, so 90 and 710 swap places. The outer walls cover the same span either way,
  // which lets the measuring line stay outside the group.
  const mirrored = chance.is(0.5) ? ' transform="translate(800 0) scale(-1 1)"' : '';
  // Walls are the outlines of the rooms, centred on their edges, so two neighbours share one wall
  // 9 thick.
  const area = (x: number, y: number, w: number, h: number, fill: string) =>
    rect(x, y, w, h, fill, { stroke: ink, 'stroke-width': 9 });
  const bed = (x: number, y: number) =>
    round(x, y, 96, 112, 6, '#ffffff', { stroke: ink, 'stroke-width': 3 }) +
    round(x + 8, y + 8, 36, 22, 5, look.soft) +
    round(x + 52, y + 8, 36, 22, 5, look.soft) +
    rect(x + 2, y + 44, 92, 66, look.accent, { opacity: 0.5 });
  // The white strip is 12 high and wipes out the wall of 9 beneath it, so doors have to be painted
  // after the rooms. The line then shows the leaf and the arc it swings through.
  const door = (x: number, y: number) =>
    rect(x, y - 6, 54, 12, '#ffffff') + line(`M${x} ${y} v52 a54 54 0 0 0 54 -52`, ink, 2.5);
  // Furniture is tied to the moving walls, which limits their ranges. With splitY at 330 the side
  // chairs of the round table end at 408, just above the low table at 412; with splitX at 420 the
  // left door starts at 290, just right of the lower wall at 280. The blue window strips are 10
  // high and centred on the outer walls at 70 and 530.
  return frame(
    rect(0, 0, width, 600, '#f7f5f0') +
      repeat(
        19,
        (index) =>
          rect(index * 42, 0, 1, 600, '#000000', { opacity: 0.04 }) +
          rect(0, index * 42, width, 1, '#000000', { opacity: 0.04 }),
      ) +
      `<g${mirrored}>` +
      area(90, 70, splitX - 90, splitY - 70, '#f6eede') +
      area(splitX, 70, 710 - splitX, splitY - 70, '#e9f0ea') +
      area(90, splitY, 190, 530 - splitY, '#e3eef2') +
      area(280, splitY, 430, 530 - splitY, '#fbf7ee') +
      bed(120, 92) +
      bed(splitX + 30, 92) +
      round(splitX - 60, 96, 36, splitY - 130, 3, look.wood, { opacity: 0.6 }) +
      round(108, splitY + 22, 40, 96, 14, '#ffffff', { stroke: ink, 'stroke-width': 3 }) +
      circle(232, splitY + 48, 20, '#ffffff', { stroke: ink, 'stroke-width': 3 }) +
      round(430, 470, 190, 40, 10, look.accent, { opacity: 0.7 }) +
      round(464, 412, 120, 38, 6, look.soft, { stroke: ink, 'stroke-width': 2.5 }) +
      rect(300, splitY + 20, 34, 520 - splitY - 40, look.wood, { opacity: 0.5 }) +
      circle(318, splitY + 60, 9, ink) +
      circle(318, splitY + 86, 9, ink) +
      circle(642, splitY + 66, 34, look.wood, { opacity: 0.7 }) +
      [
        [642, 18],
        [642, 114],
        [594, 66],
        [690, 66],
      ]
        .map(([x, y]) => round(x - 11, splitY + y - 8, 22, 20, 5, '#ffffff', { stroke: ink, 'stroke-width': 2.5 }))
        .join('') +
      door(splitX - 130, splitY) +
      door(splitX + 40, splitY) +
      rect(560, 525, 90, 10, '#9cc4da') +
      rect(150, 65, 90, 10, '#9cc4da') +
      rect(splitX + 60, 65, 90, 10, '#9cc4da') +
      '</g>' +
      line('M90 566 H710 M90 556 v20 M710 556 v20', '#c25b4e', 3),
  );
};

/** The outline of a plot between its neighbours and the street, from above. */
export const plot: Drawing = (chance) => {
  // These ranges keep both neighbours wide enough: x + w is at most 580, which leaves the right
  // one 760 - 580 = 180, and the left one is at least 240 - 40 = 200.
  const [x, w] = [chance.whole(240, 320), chance.whole(180, 260)];
  // A neighbouring plot with its house and garden, inset by 18 on each side, so wide has to stay
  // well above 36.
  const other = (left: number, wide: number) =>
    round(left, 90, wide, 290, 4, chance.pick(['#e3ddd2', '#dcd9d2', '#e9e4da'])) +
    rect(left + 18, 110, wide - 36, 150, '#cfc7b9') +
    rect(left + 18, 276, wide - 36, 88, '#b9cf9f');
  // Each neighbour ends 20 short of the plot: with x 280 and w 220 they span 20 to 260 and 520 to
  // 780. The dots are placed at random but at least 30 inside the plot's sides. The kerbs are
  // painted after the road and overlap its edges by 2, and the measuring line above takes its ends
  // from x and w.
  return frame(
    rect(0, 0, width, 600, '#eef0ea') +
      other(20, x - 40) +
      other(x + w + 20, 760 - x - w) +
      rect(x, 90, w, 290, '#f6dfa8', { stroke: '#c25b4e', 'stroke-width': 6, 'stroke-dasharray': '18 10' }) +
      repeat(6, () =>
        circle(chance.whole(x + 30, x + w - 30), chance.whole(120, 350), 9, '#b5a46a', { opacity: 0.5 }),
      ) +
      rect(0, 400, width, 130, '#8d949b') +
      line('M20 465 H790', '#ffffff', 5, { 'stroke-dasharray': '34 26' }) +
      rect(0, 392, width, 10, '#d9d6cf') +
      rect(0, 528, width, 10, '#d9d6cf') +
      repeat(9, (index) => circle(50 + index * 90, 566, 24, index % 2 ? '#74ab6b' : '#86b573')) +
      line(`M${x} 66 H${x + w} M${x} 56 v20 M${x + w} 56 v20`, '#c25b4e', 4),
  );
};
