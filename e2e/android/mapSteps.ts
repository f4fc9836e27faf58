import { cameraOf, isMap } from './fakes/mapCamera';
import type { Phone } from './phone';

export const findMap = (phone: Phone) => phone.waitFor('a map', () => phone.views.find(isMap));

/** The camera of the map in sight, once that has loaded. */
export async function findCamera(phone: Phone) {
  const camera = cameraOf(phone.runtime, (await findMap(phone)).tag);
  await phone.waitFor("the map's style", () => camera.isLoaded);
  return camera;
}

/** Leads a user from the tabs to the step of a new home that asks for its place. */
export async function openHomesPlace(phone: Phone) {
  const goOn = () => phone.press('ثبت و ادامه');
  await phone.press('آگهی', 'tab');
  await phone.press('ثبت آگهی رایگان');
  await phone.press('فروش', 'radio');
  await goOn();
  await phone.press('آپارتمان', 'radio');
  await goOn();
  await phone.press('مسکونی', 'checkbox');
  await goOn();
  await phone.press('تهران');
  await phone.press('آرژانتین (تهران)');
}

/** Leads a user from the tabs to the step of a new request that asks for its regions. */
export async function openRequestsRegions(phone: Phone) {
  await phone.press(/^درخواست/, 'tab');
  await phone.press('ثبت درخواست ملک');
  for (const choice of ['خرید', 'مسکونی', 'آپارتمان']) {
    await phone.press(choice, 'radio');
    await phone.press('ثبت و ادامه');
  }
}
