/*
 * Composes an agency's pictures as SVG text: a logo, an office front, a banner and a card. Each
 * takes its colours, and the logo also its sign, from the chance it is given, then joins shapes
 * into one string for frame. Later shapes cover earlier ones, so backgrounds come first. The logo
 * and the banner share the list of signs.
 */
import { circle, type Drawing, fade, frame, line, path, rect, repeat, round, width } from './paint';
import { sky, tree } from './scenery';

/**
 * Each pair is ground, then ink. The banner and the card use only the first six, because the last
 * has a pale ground on which their white would hardly show; another pale pair belongs after those
 * six.
 */
const pairs = [
  ['#37536b', '#f2c46d'],
  ['#3f7d8c', '#ffffff'],
  ['#a2543f', '#f6e3c5'],
  ['#4f7a5b', '#f1e7c9'],
  ['#5b5a8c', '#f3d5c8'],
  ['#2f3b47', '#e39a5c'],
  ['#f4efe4', '#3f7d8c'],
];

/** Signs that an agency could hang above its door. */
const signs: ((ink: string, ground: string) => string)[] = [
  (ink, ground) =>
    path('M160 430 L400 210 L640 430 h-60 v180 h-360 v-180 z', ink) + round(350, 470, 100, 140, 8, ground),
  (ink, ground) =>
    circle(310, 400, 100, ink) +
    circle(310, 400, 48, ground) +
    path('M390 376 h260 v96 h-48 v-48 h-50 v64 h-48 v-64 h-114 z', ink),
  (ink) => rect(210, 330, 100, 290, ink) + rect(340, 210, 120, 410, ink) + rect(490, 380, 100, 240, ink),
  (ink, ground) =>
    path('M400 170 L620 400 L400 630 L180 400 z', ink) + path('M400 290 L506 400 L400 510 L294 400 z', ground),
  (ink, ground) =>
    path('M230 610 V370 a170 170 0 0 1 340 0 v240 z', ink) +
    path('M310 610 V390 a90 90 0 0 1 180 0 v220 z', ground) +
    circle(400, 420, 22, ink),
  (ink) =>
    repeat(8, (index) =>
      path('M400 400 q-60 -130 0 -220 q60 90 0 220 z', ink, { transform: `rotate(${index * 45} 400 400)` }),
    ),
  (ink, ground) =>
    path('M140 590 L330 250 L440 430 L510 330 L660 590 z', ink) +
    circle(560, 240, 44, ink) +
    path('M330 250 l46 76 l-30 -8 l-22 22 l-30 -26 z', ground),
];

/**
 * Signs are laid out around 400,400. Their holes are shapes in the ground colour painted on top,
 * so a sign must get the same ground as the background. The petals turn by 45 degrees, and eight
 * of them close the circle.
 */
export const logo: Drawing = (chance) => {
  const [ground, ink] = chance.pick(pairs);
  return frame(rect(0, 0, width, 800, ground) + chance.pick(signs)(ink, ground), 800);
};

/** The street side of an office. */
export const office: Drawing = (chance) => {
  // Four windows, 140 wide and 164 apart, run from 84 to 716 inside a wall that spans 60 to 740.
  // The pavement starts at 360, where the wall ends.
  const [ground, ink] = chance.pick(pairs);
  return frame(
    sky(chance, 340, true) +
      rect(60, 110, 680, 250, '#e9e2d6') +
      rect(60, 110, 680, 64, ground) +
      repeat(3, (index) => round(280 + index * 84, 132, 70, 20, 10, ink)) +
      repeat(4, (index) => fade(84 + index * 164, 194, 140, 150, '#a9cfe2', '#eef7fa')) +
      repeat(
        4,
        (index) =>
          rect(96 + index * 164, 212, 38, 48, '#ffffff', { opacity: 0.8 }) +
          rect(146 + index * 164, 212, 38, 48, '#ffffff', { opacity: 0.8 }),
      ) +
      rect(0, 360, width, 90, '#c9c6bf') +
      tree(chance, 40, 372, 1) +
      tree(chance, 764, 372, 1),
    450,
  );
};

/** As high as the card that shows it, with all that counts in the middle: other places show less of it. */
export const banner: Drawing = (chance) => {
  // The sign is fixed by its place in the list, so inserting one before index 2 changes the
  // banner. Scaled by 0.42 and shifted, its bars span about 518 to 678 across. The button label is
  // centred at 210 + 200 / 2 = 310.
  const [ground, ink] = chance.pick(pairs.slice(0, 6));
  return frame(
    rect(0, 0, width, 550, ground) +
      circle(650, 120, 260, '#ffffff', { opacity: 0.07 }) +
      circle(90, 520, 190, '#ffffff', { opacity: 0.07 }) +
      `<g transform="translate(430 115) scale(0.42)">${signs[2](ink, ground)}${path('M160 640 h480', ink, { stroke: ink, 'stroke-width': 18 })}</g>` +
      `<text x="410" y="245" font-family="Vazirmatn" font-size="58" font-weight="700" fill="${ink}" text-anchor="end" direction="rtl">خانه ای تازه</text>` +
      `<text x="410" y="311" font-family="Vazirmatn" font-size="32" fill="#ffffff" text-anchor="end" direction="rtl">پروژه های نوساز با شرایط ویژه</text>` +
      round(210, 357, 200, 56, 28, ink) +
      `<text x="310" y="395" font-family="Vazirmatn" font-size="26" font-weight="700" fill="${ground}" text-anchor="middle">مشاهده</text>`,
    550,
  );
};

/** A card with a photograph and lines, for identity cards and licences. */
export const card: Drawing = (chance) => {
  // The text lines share their right end at 520 and start 26 further right each time, like
  // right-to-left text, clear of the photograph that begins at 560.
  const [ground] = chance.pick(pairs.slice(0, 6));
  return frame(
    rect(0, 0, width, 500, '#e6e8ea') +
      round(50, 50, 700, 400, 26, '#ffffff') +
      round(50, 50, 700, 84, 26, ground) +
      round(560, 170, 150, 190, 10, '#cfe3ea') +
      circle(635, 240, 38, '#8fa3b0') +
      path('M575 360 q10 -72 60 -72 q50 0 60 72 z', '#8fa3b0') +
      repeat(5, (index) => line(`M${140 + index * 26} ${186 + index * 42} H520`, '#c4cbd1', 14)),
    500,
  );
};
