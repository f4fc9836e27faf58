import type { BrowserContextOptions, Page } from 'playwright-core';
import { phone } from './phone';

/** A phone on which the page may use the camera and the sensors. */
export const cameraPhone: BrowserContextOptions = {
  ...phone,
  permissions: ['geolocation', 'camera', 'accelerometer', 'gyroscope', 'magnetometer'],
};

/** Gives the page the sensors of a phone that is held upright. */
export async function holdUpright(page: Page, firstHeading = 0) {
  const browser = await page.context().newCDPSession(page);
  const type = 'absolute-orientation';

  /** Turns the camera to a heading, in degrees clockwise from north. */
  async function face(heading: number) {
    const half = (heading * Math.PI) / 360;
    const [w, y] = [Math.SQRT1_2 * Math.cos(half), -Math.SQRT1_2 * Math.sin(half)];
    await browser.send('Emulation.setSensorOverrideReadings', { type, reading: { quaternion: { x: w, y, z: y, w } } });
  }

  /** Turns the phone to and fro, as the app asks for its calibration, until the controls appear. */
  async function calibrate() {
    for (let step = 0; !(await page.getByRole('radio', { name: /^آگهی/ }).isVisible()); step++) {
      if (step > 1200) throw new Error('The camera view never finished calibrating');
      await face(firstHeading + (step % 2) * 10);
      // The browser passes on no more than one reading in this time.
      await page.waitForTimeout(50);
    }
  }

  await browser.send('Emulation.setSensorOverrideEnabled', { type, enabled: true });
  await face(firstHeading);
  return { face, calibrate };
}
