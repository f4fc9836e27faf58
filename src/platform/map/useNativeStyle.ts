import type { StyleSpecification } from '@maplibre/maplibre-react-native';
import { Asset } from 'expo-asset';
import { useEffect, useState } from 'react';
import font from 'vazirmatn/misc/UI-Farsi-Digits/fonts/ttf/Vazirmatn-UI-FD-Regular.ttf';
import { GROUND, MAP_FONT } from './style';

const bare: StyleSpecification = {
  version: 8,
  sources: {},
  layers: [{ id: 'ground', type: 'background', paint: { 'background-color': GROUND } }],
};

async function loadStyle(url: string): Promise<StyleSpecification> {
  const answer = await fetch(url);
  if (!answer.ok) throw new Error(`The map's base layer: ${answer.status}`);
  return answer.json();
}

/**
 * The base layer with the app's font in it: the phone's map draws no letter without a font file of its own. Where the
 * base layer cannot be had, marks and shapes still stand on bare ground.
 */
export function useNativeStyle(url: string): StyleSpecification | undefined {
  const [style, setStyle] = useState<StyleSpecification>();
  useEffect(() => {
    let isCurrent = true;
    const loading = loadStyle(url).catch((error) => {
      console.warn(error);
      return bare;
    });
    Promise.all([loading, Asset.fromModule(font).downloadAsync()]).then(
      ([base, { localUri }]) => {
        if (isCurrent) setStyle(localUri ? { ...base, 'font-faces': { [MAP_FONT]: localUri } } : base);
      },
      () => isCurrent && setStyle(bare),
    );
    return () => {
      isCurrent = false;
    };
  }, [url]);
  return style;
}
