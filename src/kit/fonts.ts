import { useFonts } from 'expo-font';
import bold from 'vazirmatn/misc/UI-Farsi-Digits/fonts/ttf/Vazirmatn-UI-FD-Bold.ttf';
import medium from 'vazirmatn/misc/UI-Farsi-Digits/fonts/ttf/Vazirmatn-UI-FD-Medium.ttf';
import regular from 'vazirmatn/misc/UI-Farsi-Digits/fonts/ttf/Vazirmatn-UI-FD-Regular.ttf';
import icons from '../../assets/fonts/varno_v1.ttf';
import { ICON_FONT } from './glyphs';

/** Loads the app's fonts. True once texts and icons can be drawn; without its fonts the app goes on with the phone's. */
export function useAppFonts(): boolean {
  const [loaded, error] = useFonts({
    IRANSansMobileFaNum: regular,
    'IRANSansMobile(FaNum)': regular,
    'IRANSansMobileFaNum-Medium': medium,
    'IRANSansMobileFaNum-Bold': bold,
    [ICON_FONT]: icons,
  });
  return loaded || error !== null;
}
