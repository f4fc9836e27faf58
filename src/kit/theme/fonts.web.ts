import { Asset } from 'expo-asset';
import bold from 'vazirmatn/misc/UI-Farsi-Digits/fonts/webfonts/Vazirmatn-UI-FD-Bold.woff2';
import medium from 'vazirmatn/misc/UI-Farsi-Digits/fonts/webfonts/Vazirmatn-UI-FD-Medium.woff2';
import regular from 'vazirmatn/misc/UI-Farsi-Digits/fonts/webfonts/Vazirmatn-UI-FD-Regular.woff2';
import icons from '../../../assets/fonts/varno_v1.woff2';
import { ICON_FONT } from '../pictures/glyphs';

/** On a slow connection, texts are shown in the device's font after this time, until the fonts have been loaded. */
const LONGEST_WAIT = 1000;

function register(family: string, file: number, display: FontDisplay = 'swap'): FontFace {
  // Registered for all weights. Otherwise the browser would make a bold font even bolder in bold styles.
  const face = new FontFace(family, `url("${Asset.fromModule(file).uri}")`, { weight: '100 900', display });
  document.fonts.add(face);
  return face;
}

/** The other fonts are loaded after the first screen, so that the later screens needn't draw their texts twice. */
const REST_AFTER = 2000;

const load = (faces: FontFace[]) => Promise.all(faces.map((face) => face.load()));

export async function loadFonts() {
  const first = [
    register('IRANSansMobileFaNum', regular),
    register('IRANSansMobileFaNum-Bold', bold),
    register(ICON_FONT, icons, 'block'),
  ];
  const rest = [register('IRANSansMobileFaNum-Medium', medium), register('IRANSansMobile(FaNum)', regular)];
  // After a failure, the next text with such a font makes the browser load it again.
  setTimeout(() => load(rest).catch(() => {}), REST_AFTER);
  await Promise.race([load(first), new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT))]);
}
