/*
 * Draws head-and-shoulders portraits, 800 by 800, by stacking shapes around one fixed face. Chance
 * picks colours and optional parts, while the coordinates stay put, so hair, beard, scarf and
 * glasses line up with the same eyes and jaw. Both portraits share the background, shoulders and
 * face and differ in the layers put behind and over the face.
 */
import type { Chance } from '../../chance';
import { circle, type Drawing, ellipse, frame, line, path, rect, width } from './paint';

const backgrounds = ['#cfe3ea', '#f3dccb', '#dbe8d5', '#e6dcec', '#f6e6c2', '#d5dfe9', '#f2d5d1', '#d6ebe4'];
const skins = ['#f2c9a5', '#e8b78f', '#dba57c', '#f6d5b6', '#cf9569'];
const hairs = ['#2f2521', '#46332a', '#5d4130', '#1f1c1c', '#7a5a40'];
/**
 * The last colour is compared by value in man, where it rules out a jacket, so change it in both
 * places.
 */
const clothes = ['#37536b', '#3f7d8c', '#6b8f71', '#c9745a', '#59656e', '#8c6f9c', '#a97a52', '#f4f1ea'];

const face = (skin: string, chance: Chance) => {
  // The smile that ends in z is a closed shape and gets a white fill with an outline; the other
  // two are open curves and are only stroked.
  const smile = chance.pick(['M352 436 q48 44 96 0', 'M360 438 q40 34 80 0', 'M350 432 q50 56 100 0 z']);
  const brows = chance.whole(-6, 4);
  return (
    path('M340 470 h120 v110 q-60 46 -120 0 z', skin) +
    path('M340 508 q60 50 120 0 v24 q-60 46 -120 0 z', '#000000', { opacity: 0.09 }) +
    ellipse(400, 352, 124, 152, skin) +
    circle(330, 398, 22, '#e98d7a', { opacity: 0.28 }) +
    circle(470, 398, 22, '#e98d7a', { opacity: 0.28 }) +
    [350, 450].map((x) => circle(x, 350, 12, '#2b2b2f') + circle(x + 4, 346, 4, '#ffffff')).join('') +
    line(`M326 ${318 + brows} q24 -14 46 -2 M428 ${316 + brows} q24 -12 46 2`, '#3a2c25', 8) +
    line('M400 362 q-12 30 4 34', '#000000', 5, { opacity: 0.22 }) +
    (smile.endsWith('z') ? path(smile, '#ffffff', { stroke: '#b2574d', 'stroke-width': 6 }) : line(smile, '#b2574d', 8))
  );
};

const shoulders = (colour: string) => path('M110 800 q10 -210 190 -240 q100 62 200 0 q180 30 190 240 z', colour);
/**
 * The lenses are centred on the eyes that face draws at 350 and 450, and the bridge runs from 350
 * + 36 = 386 to 450 - 36 = 414.
 */
const glasses =
  '<g fill="none" stroke="#3a3f45" stroke-width="7"><circle cx="350" cy="350" r="36"/><circle cx="450" cy="350" r="36"/><path d="M386 346 q14 -8 28 0"/></g>';
const background = (chance: Chance) =>
  rect(0, 0, width, 800, chance.pick(backgrounds)) + circle(400, 420, 330, '#ffffff', { opacity: 0.28 });

export const man: Drawing = (chance) => {
  const [skin, hair, coat] = [chance.pick(skins), chance.pick([...hairs, '#8d8d90']), chance.pick(clothes)];
  const beard = chance.is(0.45)
    ? path('M278 372 q10 150 122 152 q112 -2 122 -152 q-20 70 -54 64 q-68 -24 -136 0 q-34 6 -54 -64 z', hair, {
        opacity: 0.92,
      })
    : '';
  const top = chance.pick([
    'M270 340 q-20 -176 130 -172 q150 -4 130 172 q-16 -70 -50 -96 q-90 30 -160 0 q-34 30 -50 96 z',
    'M272 330 q-30 -190 120 -180 q170 -20 136 180 q-20 -60 -40 -90 q-60 -10 -90 -44 q-60 60 -126 134 z',
    'M274 316 q0 -146 126 -146 q126 0 126 146 q-24 -66 -126 -66 q-102 0 -126 66 z',
  ]);
  // When coat is the near-white colour the test stops early and chance is not asked.
  const jacket = coat !== '#f4f1ea' && chance.is(0.6);
  const collar = path('M330 566 l70 76 l70 -76 l26 30 l-62 96 l-34 -40 l-34 40 l-62 -96 z', '#ffffff');
  // Painted from back to front: the hair ellipse goes down before the face and shows as a rim
  // around it. The ears replace the first path tag in the face, which puts them over the hair but
  // under the head, so face must keep starting with a path. The beard hides the smile, so a light
  // mouth is drawn again on top.
  return frame(
    background(chance) +
      shoulders(coat) +
      (jacket ? collar + path('M386 650 h28 l12 150 h-52 z', chance.pick(clothes)) : '') +
      ellipse(400, 306, 129, 134, hair) +
      face(skin, chance).replace('<path', `${ellipse(276, 362, 18, 28, skin)}${ellipse(524, 362, 18, 28, skin)}<path`) +
      (beard && beard + line('M356 440 q44 30 88 0', '#f0d7cd', 7)) +
      path(top, hair) +
      (chance.is(0.3) ? glasses : ''),
    800,
  );
};

export const woman: Drawing = (chance) => {
  const [skin, hair, coat] = [chance.pick(skins), chance.pick(hairs), chance.pick(clothes)];
  const scarf = chance.pick(['#3f7d8c', '#c9745a', '#8c6f9c', '#d19c3c', '#37536b', '#b65c74', '#6b8f71', '#efe6d6']);
  // The scarf is painted in three parts: a large shape behind the head, a band over the hair that
  // leaves a strip of it showing, and a front piece from y 470 that covers the neck. Moving the
  // face later would bring the neck out over the scarf.
  return frame(
    background(chance) +
      shoulders(coat) +
      path(
        'M226 380 q-14 -250 174 -250 q188 0 174 250 q4 120 -26 196 q-60 80 -148 80 q-88 0 -148 -80 q-30 -76 -26 -196 z',
        scarf,
      ) +
      face(skin, chance) +
      path('M276 330 q4 -130 132 -140 q112 8 116 140 q-26 -74 -92 -98 q-78 20 -156 98 z', hair) +
      path('M250 372 q-6 -206 150 -212 q156 6 150 212 q-24 -156 -146 -160 q-126 4 -154 160 z', scarf) +
      path(
        'M262 470 q40 96 138 100 q98 -4 138 -100 q26 60 6 124 q-60 74 -144 74 q-84 0 -144 -74 q-20 -64 6 -124 z',
        scarf,
      ) +
      path('M286 548 q110 90 232 4 l-20 40 q-100 56 -196 -4 z', '#000000', { opacity: 0.1 }) +
      (chance.is(0.25) ? glasses : ''),
    800,
  );
};
