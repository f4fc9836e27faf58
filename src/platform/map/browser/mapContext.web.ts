import { createContext, useContext } from 'react';
import type { BrowserMap } from './browserMap.web';

export const MapContext = createContext<BrowserMap | undefined>(undefined);

/** The map around this component. What stands on a map is only rendered once it can be drawn on. */
export function useMap() {
  const browserMap = useContext(MapContext);
  if (!browserMap?.stage) throw new Error('Markers and layers belong inside a MapView');
  return { ...browserMap.stage, pressTargets: browserMap.pressTargets };
}
