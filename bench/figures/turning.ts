/*
 * Counts the frames that the camera view shows while made-up sensor readings turn the phone once
 * around, and sets them beside a page with nothing but the camera's video. Both pages get the same
 * readings, though the bare one has no listener for them, so the gap is the cost of the app's
 * scene.
 */
import type { Browser, Page } from 'playwright-core';
import { cameraPhone, holdUpright } from '../../e2e/heldPhone';
import { press } from '../../e2e/steps';
import { type Figure, sideBySide } from '../bench';

/** Counts the frames of one full turn in three seconds, with a reading of the sensors for each. */
const turnAround = (page: Page) =>
  page.evaluate(async () => {
    const start = performance.now();
    let frames = 0;
    // The angle follows the clock, not the frame count: 3000 ms * 0.12 = 360 degrees. A slow page
    // thus makes the same turn in fewer, larger steps.
    for (let time = 0; time < 3000; time = performance.now() - start) {
      const angles = { absolute: true, alpha: time * 0.12, beta: 88, gamma: 2 };
      window.dispatchEvent(new DeviceOrientationEvent('deviceorientationabsolute', angles));
      await new Promise(requestAnimationFrame);
      frames++;
    }
    return frames;
  });

async function showScene(page: Page, app: string) {
  await page.goto(app);
  const phone = await holdUpright(page);
  await press(page, 'دوربین');
  await phone.calibrate();
  // Waits until the view counts 20 homes, so that the turn has all of them to move.
  await page.getByRole('radio', { name: 'آگهی (20)' }).waitFor();
}

async function showCameraAlone(page: Page, app: string) {
  const body = `<meta name="viewport" content="width=device-width">
    <video autoplay muted style="position: fixed; inset: 0; width: 100%; height: 100%; object-fit: cover"></video>`;
  // Answers an address of the app itself, so that the bare page has the same origin as the app.
  await page.route(`${app}/camera`, (call) => call.fulfill({ contentType: 'text/html', body }));
  await page.goto(`${app}/camera`);
  await page.evaluate(async () => {
    const video = document.querySelector('video')!;
    video.srcObject = await navigator.mediaDevices.getUserMedia({ video: { width: 1280 } });
    await video.play();
  });
}

async function framesOf(show: typeof showScene, browser: Browser, app: string) {
  const context = await browser.newContext(cameraPhone);
  try {
    const page = await context.newPage();
    await show(page, app);
    await page.waitForLoadState('networkidle');
    // The first turn decodes the pictures.
    await turnAround(page);
    // Every call of `framesOf` has a new context with nothing decoded, which is why it needs a
    // first turn of its own.
    return await turnAround(page);
  } finally {
    await context.close();
  }
}

export const figure: Figure = {
  name: 'time of a frame while the phone turns among 20 homes, beside the picture of the camera alone',
  unit: 'times',
  limit: 1 / 0.9,
  async measure({ browser, app }) {
    const [scene, alone] = await sideBySide(
      () => framesOf(showScene, browser, app),
      () => framesOf(showCameraAlone, browser, app),
    );
    // 180 frames alone beside 162 with the scene give 1.11, just the limit.
    return { value: alone / scene, detail: `${scene} frames in 3 s beside ${alone}` };
  },
};
