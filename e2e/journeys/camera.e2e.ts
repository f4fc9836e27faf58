/*
 * Checks the camera view with a simulated phone. A home is moved to a known spot north of the
 * visitor, and the phone's heading then decides whether its card is centred, hidden or off to one
 * side but still tappable. Returning from the opened home must bring the camera view back.
 */
import { expect } from 'vitest';
import { cameraPhone, holdUpright } from '../heldPhone';
import { journey } from '../journey';
import { press } from '../steps';

const HOME = 1001;
/** A place in the desert, where no other home covers the card. */
const here = { latitude: 34.5, longitude: 53 };

journey(
  'a visitor lifts the phone, turns until a home is ahead, and opens it',
  async ({ page, server }) => {
    // Coordinates are longitude first. The longitude is unchanged, so the home lies due north, and
    // 0.0018 degrees of latitude at about 111 km each make the 200 metres on the card.
    server.state.advertisements.get(HOME)!.public_location = {
      type: 'Point',
      coordinates: [here.longitude, here.latitude + 0.0018],
    };
    const phone = await holdUpright(page, 70);
    await press(page, 'دوربین');
    await phone.calibrate();

    const card = page.getByRole('button', { name: /فاصله از شما: 200 متر/ });
    // The distance in pixels between the middle of the card and the middle of the screen,
    // whichever side the card is on.
    const offCentre = async () => {
      const { x, width } = (await card.boundingBox())!;
      return Math.abs(x + width / 2 - page.viewportSize()!.width / 2);
    };
    await phone.face(0);
    await expect.poll(offCentre, { timeout: 30_000 }).toBeLessThan(3);
    await phone.face(180);
    await card.waitFor({ state: 'hidden' });
    await phone.face(5);
    await card.tap();
    await page.getByText(`کد آگهی: ${HOME}`).waitFor();

    await page.goBack();
    await phone.face(0);
    await card.waitFor();
    await press(page, 'بستن');
    await page.getByRole('button', { name: 'دوربین' }).waitFor();
  },
  { ...cameraPhone, geolocation: here },
);
