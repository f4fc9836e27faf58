import type { StyleSpecification } from '@maplibre/maplibre-react-native';
import { useEffect, useState } from 'react';
import { anchors } from './layers/anchors';
import { fetchStyle, GROUND, RETRY } from './style';

const bare: StyleSpecification = {
  version: 8,
  sources: {},
  layers: [{ id: 'ground', type: 'background', paint: { 'background-color': GROUND } }],
};

/**
 * The app's font, which the Android project has among its assets. The address names no font stack, so it serves
 * whichever a style asks for.
 */
const GLYPHS = 'asset://glyphs/{range}.pbf';

/** How long a map waits for its base layer before it shows bare ground. */
const PATIENCE = 3000;

/** With `font-faces` the phone's map would write Persian from left to right. */
const forApp = (style: StyleSpecification) =>
  JSON.stringify({ ...style, layers: [...style.layers, ...anchors], glyphs: GLYPHS, 'font-faces': undefined });

/**
 * The base layer in the app's font and with its anchors, as the text that the phone's map takes. While the base layer
 * cannot be had, marks and shapes stand on bare ground.
 */
export function useNativeStyle(url: string): string | undefined {
  const [style, setStyle] = useState<string>();
  useEffect(() => {
    let isCurrent = true;
    let retryTimer: ReturnType<typeof setTimeout>;
    const doWithout = () => setStyle((before) => before ?? forApp(bare));
    const patience = setTimeout(doWithout, PATIENCE);
    const load = async () => {
      try {
        const base = await fetchStyle<StyleSpecification>(url);
        if (isCurrent) setStyle(forApp(base));
      } catch (error) {
        if (!isCurrent) return;
        console.warn(error);
        doWithout();
        retryTimer = setTimeout(load, RETRY);
      }
    };
    load();
    return () => {
      isCurrent = false;
      clearTimeout(patience);
      clearTimeout(retryTimer);
    };
  }, [url]);
  return style;
}
