import { cameraOf, isMap } from './fakes/mapCamera';
import { MapPicture } from './fakes/mapPicture';
import type { Phone } from './phone';
import type { Point } from './runtime/layout';

export const findMap = (phone: Phone) => phone.waitFor('a map', () => phone.views.find(isMap));

/** The camera of the map in sight, once that has loaded. */
export async function findCamera(phone: Phone) {
  const camera = cameraOf(phone.runtime, (await findMap(phone)).tag);
  await phone.waitFor("the map's style", () => camera.isLoaded);
  return camera;
}

/** What the map in sight shows, once it has something in a layer of this type. */
export async function seeOnMap(phone: Phone, type: 'symbol' | 'fill' | 'line') {
  await findCamera(phone);
  return phone.waitFor(`a ${type} on the map`, () => {
    const picture = new MapPicture(phone.runtime, phone.views.find(isMap)!);
    return picture.layers.some((layer) => layer.type === type && layer.features.length) ? picture : undefined;
  });
}

/** Presses the map in sight, so far from its upper left corner. */
export async function pressMap(phone: Phone, finger: Point) {
  new MapPicture(phone.runtime, await findMap(phone)).press(finger);
  await phone.wait();
}

/** Presses the name of a region on the map, and returns that region's id. */
export async function pressRegion(phone: Phone): Promise<number> {
  const [{ head, feature }] = (await seeOnMap(phone, 'symbol')).marksInSight('symbol');
  await pressMap(phone, head);
  return feature.properties?.id;
}

/** Presses the button for drawing, and returns the surface that then lies over the map. */
export async function beginDrawing(phone: Phone) {
  await phone.press('رسم محدوده');
  return phone.waitFor('the surface to draw on', () =>
    phone.views.find(({ props }) => props.testID === 'draw-surface'),
  );
}

export async function drawArea(phone: Phone) {
  await phone.drag(await beginDrawing(phone), [
    [50, 50],
    [250, 50],
    [250, 300],
    [150, 350],
    [50, 300],
  ]);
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
