import type { StyleSpecification } from '@maplibre/maplibre-react-native';
import { Asset } from 'expo-asset';
import { useEffect, useState } from 'react';
import font from 'vazirmatn/misc/UI-Farsi-Digits/fonts/ttf/Vazirmatn-UI-FD-Regular.ttf';
import { fetchStyle, GROUND, MAP_FONT, RETRY } from './style';

const bare: StyleSpecification = {
  version: 8,
  sources: {},
  layers: [{ id: 'ground', type: 'background', paint: { 'background-color': GROUND } }],
};

/**
 * The base layer with the app's font in it: the phone's map draws no letter without a font file of its own. While the
 * base layer cannot be had, marks and shapes stand on bare ground.
 */
export function useNativeStyle(url: string): StyleSpecification | undefined {
  const [style, setStyle] = useState<StyleSpecification>();
  useEffect(() => {
    let isCurrent = true;
    let retryTimer: ReturnType<typeof setTimeout>;
    const load = async () => {
      const fontFile = Asset.fromModule(font).downloadAsync();
      const [base, file] = await Promise.allSettled([fetchStyle<StyleSpecification>(url), fontFile]);
      if (!isCurrent) return;
      const fontUri = file.status === 'fulfilled' && file.value.localUri;
      const withFont = (ground: StyleSpecification) =>
        fontUri ? { ...ground, 'font-faces': { [MAP_FONT]: fontUri } } : ground;
      if (base.status === 'fulfilled') {
        setStyle(withFont(base.value));
      } else {
        console.warn(base.reason);
        setStyle((before) => before ?? withFont(bare));
        retryTimer = setTimeout(load, RETRY);
      }
    };
    load();
    return () => {
      isCurrent = false;
      clearTimeout(retryTimer);
    };
  }, [url]);
  return style;
}
