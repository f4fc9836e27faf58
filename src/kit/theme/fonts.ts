import { loadAsync } from 'expo-font';
import bold from 'vazirmatn/misc/UI-Farsi-Digits/fonts/ttf/Vazirmatn-UI-FD-Bold.ttf';
import medium from 'vazirmatn/misc/UI-Farsi-Digits/fonts/ttf/Vazirmatn-UI-FD-Medium.ttf';
import regular from 'vazirmatn/misc/UI-Farsi-Digits/fonts/ttf/Vazirmatn-UI-FD-Regular.ttf';
import icons from '../../../assets/fonts/varno_v1.ttf';
import { ICON_FONT } from '../pictures/glyphs';

/** Loads the app's fonts. Texts and icons can't be rendered before it has finished. */
export const loadFonts = () =>
  loadAsync({
    IRANSansMobileFaNum: regular,
    'IRANSansMobile(FaNum)': regular,
    'IRANSansMobileFaNum-Medium': medium,
    'IRANSansMobileFaNum-Bold': bold,
    [ICON_FONT]: icons,
  });
