import { Asset } from 'expo-asset';
import { useEffect, useState } from 'react';
import bold from 'vazirmatn/misc/UI-Farsi-Digits/fonts/webfonts/Vazirmatn-UI-FD-Bold.woff2';
import medium from 'vazirmatn/misc/UI-Farsi-Digits/fonts/webfonts/Vazirmatn-UI-FD-Medium.woff2';
import regular from 'vazirmatn/misc/UI-Farsi-Digits/fonts/webfonts/Vazirmatn-UI-FD-Regular.woff2';
import icons from '../../assets/fonts/varno_v1.woff2';
import { ICON_FONT } from './glyphs';

/** A face stands for every weight, so that a bold style never thickens letters that are bold already. */
function register(family: string, file: number): FontFace {
  const face = new FontFace(family, `url("${Asset.fromModule(file).uri}")`, { weight: '100 900', display: 'swap' });
  document.fonts.add(face);
  return face;
}

let first: Promise<unknown> | undefined;

/** The browser fetches a registered face when a text first uses it; only what every screen shows is fetched at once. */
function loadFonts(): Promise<unknown> {
  first ??= Promise.allSettled([
    register('IRANSansMobileFaNum', regular).load(),
    register(ICON_FONT, icons).load(),
    register('IRANSansMobileFaNum-Medium', medium),
    register('IRANSansMobileFaNum-Bold', bold),
    register('IRANSansMobile(FaNum)', regular),
  ]);
  return first;
}

/** Loads the app's fonts. True once texts and icons can be drawn; without its fonts the app goes on with the phone's. */
export function useAppFonts(): boolean {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    loadFonts().then(() => setReady(true));
  }, []);
  return ready;
}
