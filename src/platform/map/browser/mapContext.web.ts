import { createContext, useContext } from 'react';
import type { BrowserMap } from './browserMap.web';

export const MapContext = createContext<BrowserMap | undefined>(undefined);

/** The map around this component. Markers and layers are only rendered once the map can draw them. */
export function useMap() {
  const browserMap = useContext(MapContext);
  if (!browserMap?.stage) throw new Error('Markers and layers belong inside a MapView');
  return { ...browserMap.stage, pressTargets: browserMap.pressTargets };
}
