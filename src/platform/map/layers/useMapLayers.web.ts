/*
 * Keeps a GeoJSON source, its layers and its press handler on the map while a component is
 * mounted. The effects share the source id but depend on different values, so new data or a new
 * handler doesn't rebuild the layers.
 */
import type { FeatureCollection } from 'geojson';
import type { GeoJSONSource } from 'maplibre-gl';
import { useEffect, useId, useRef } from 'react';
import type { PressTarget } from '../browser/browserMap.web';
import { useMap } from '../browser/mapContext.web';
import type { LayerLook } from './layers';

/** Draws one source in the given looks, under the layer `beforeId`. */
export function useMapLayers(
  data: FeatureCollection,
  looks: readonly LayerLook[],
  onPress: PressTarget['onPress'],
  beforeId: string,
): void {
  const { map, pressTargets } = useMap();
  const source = useId();
  const firstData = useRef(data);

  // `looks` has to keep its identity between renders: a new array removes and adds everything
  // again.
  useEffect(() => {
    map.addSource(source, { type: 'geojson', data: firstData.current });
    const ids = looks.map((look, index) => {
      const id = `${source} ${index}`;
      map.addLayer({ ...look, id, source }, beforeId);
      return id;
    });
    return () => {
      // The map may have been removed before, together with its layers.
      if (!map.style) return;
      // The layers go first, because the map refuses to remove a source that a layer still uses.
      for (const id of ids) map.removeLayer(id);
      map.removeSource(source);
    };
  }, [map, source, looks, beforeId]);

  // The ref holds the data last drawn, so the first run, just after `addSource`, sends nothing
  // twice.
  useEffect(() => {
    if (data !== firstData.current) map.getSource<GeoJSONSource>(source)?.setData(data);
    firstData.current = data;
  }, [map, source, data]);

  useEffect(() => {
    pressTargets.set(source, { onPress });
    return () => {
      pressTargets.delete(source);
    };
  }, [pressTargets, source, onPress]);
}
