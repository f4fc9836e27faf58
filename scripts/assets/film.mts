/**
 * Makes the film behind the guest landing from the drawing of the night city: `npm run film`, with ffmpeg installed.
 * Every value below repeats with the film, so its end meets its beginning.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { readFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { fill } from './fill.mts';

const seconds = 10;
const fps = 24;
const width = 540;
const height = 1168;

/** A slow wave between -1 and 1 that repeats `times` in the film. */
const wave = (time: number, times = 1, shift = 0) => Math.sin(2 * Math.PI * (time * times + shift));
/** A lamp that fades in, stays for a while and fades out. */
const lamp = (time: number, shift: number) => Math.min(0.85, Math.max(0.12, 0.5 + 1.6 * wave(time, 1, shift)));

function values(time: number) {
  const sway = wave(time);
  return {
    clouds: 14 * wave(time, 1, 0.1),
    far: 2 * sway,
    middle: 5 * sway,
    near: 9 * sway,
    rightward: 130 * time,
    leftward: -130 * time,
    beacon: 0.5 + 0.5 * wave(time, 4),
    stars1: 0.65 + 0.3 * wave(time, 2),
    stars2: 0.6 + 0.35 * wave(time, 3, 0.3),
    stars3: 0.65 + 0.3 * wave(time, 1, 0.6),
    middle1: lamp(time, 0),
    middle2: lamp(time, 0.35),
    middle3: lamp(time, 0.7),
    near1: lamp(time, 0.2),
    near2: lamp(time, 0.5),
    near3: lamp(time, 0.85),
  };
}

const input = `-f rawvideo -pixel_format rgba -video_size ${width}x${height} -framerate ${fps} -i -`;
const output = '-c:v libx264 -preset veryslow -tune animation -crf 29 -pix_fmt yuv420p -movflags +faststart';
const ffmpeg = spawn(
  'ffmpeg',
  ['-y', '-v', 'error', ...input.split(' '), ...output.split(' '), 'assets/film/landing.mp4'],
  {
    stdio: ['pipe', 'inherit', 'inherit'],
  },
);

const city = readFileSync('assets/pictures/night-city.svg', 'utf8').replace(
  /width="390" height="844"/,
  `width="${width}" height="${height}" preserveAspectRatio="xMidYMid slice"`,
);
for (let frame = 0; frame < seconds * fps; frame++) {
  const picture = new Resvg(fill(city, values(frame / (seconds * fps)))).render();
  if (!ffmpeg.stdin.write(picture.pixels)) await once(ffmpeg.stdin, 'drain');
}
ffmpeg.stdin.end();
const [code] = await once(ffmpeg, 'close');
process.exitCode = code;
