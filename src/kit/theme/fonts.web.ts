import { Asset } from 'expo-asset';
import bold from 'vazirmatn/misc/UI-Farsi-Digits/fonts/webfonts/Vazirmatn-UI-FD-Bold.woff2';
import medium from 'vazirmatn/misc/UI-Farsi-Digits/fonts/webfonts/Vazirmatn-UI-FD-Medium.woff2';
import regular from 'vazirmatn/misc/UI-Farsi-Digits/fonts/webfonts/Vazirmatn-UI-FD-Regular.woff2';
import icons from '../../../assets/fonts/varno_v1.woff2';
import { ICON_FONT } from '../pictures/glyphs';

/** On a slow connection the first texts are drawn in the device's font after this time, and redrawn later. */
const LONGEST_WAIT = 1000;

function register(family: string, file: number, display: FontDisplay = 'swap'): FontFace {
  // A face stands for every weight, so that a bold style never thickens letters that are bold already.
  const face = new FontFace(family, `url("${Asset.fromModule(file).uri}")`, { weight: '100 900', display });
  document.fonts.add(face);
  return face;
}

/** The rest is fetched once the first screen has what it needs, so that no later one draws its texts twice. */
const REST_AFTER = 2000;

const load = (faces: FontFace[]) => Promise.all(faces.map((face) => face.load()));

export async function loadFonts() {
  const first = [
    register('IRANSansMobileFaNum', regular),
    register('IRANSansMobileFaNum-Bold', bold),
    register(ICON_FONT, icons, 'block'),
  ];
  const rest = [register('IRANSansMobileFaNum-Medium', medium), register('IRANSansMobile(FaNum)', regular)];
  // The next text that uses one asks again.
  setTimeout(() => load(rest).catch(() => {}), REST_AFTER);
  await Promise.race([load(first), new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT))]);
}
