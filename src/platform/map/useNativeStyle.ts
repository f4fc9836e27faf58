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
 * The address of the app's font in the assets of the Android project. It has no `{fontstack}`, so every font of a style
 * is replaced by this one.
 */
const GLYPHS = 'asset://glyphs/{range}.pbf';

/** The time in milliseconds after which a map without its base layer shows a plain background. */
const PATIENCE = 3000;

/** With `font-faces` the phone's map would write Persian from left to right. */
const forApp = (style: StyleSpecification) =>
  JSON.stringify({ ...style, layers: [...style.layers, ...anchors], glyphs: GLYPHS, 'font-faces': undefined });

/**
 * The style of the base layer as JSON for the phone's map, with the app's font and the anchor layers. While the base
 * layer can't be loaded, the style has only a plain background for marks and shapes.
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
