/*
 * Adds the library's scale to the map and restyles it, with the same largest width of 80 as the
 * native one.
 */
import { useEffect } from 'react';
import { useMap } from './mapContext.web';

/** The map's scale: a line at the lower left with its length on the ground. */
export function ScaleBar() {
  const { maplibre, map } = useMap();
  useEffect(() => {
    const scale = new maplibre.ScaleControl({ maxWidth: 80 });
    map.addControl(scale, 'bottom-left');
    // The element exists only after `addControl`. It is an internal field, which an update of the
    // library may rename.
    const { style } = scale._container;
    Object.assign(style, {
      position: 'absolute',
      bottom: '10px',
      left: '10px',
      border: 'solid #6E7688',
      borderWidth: '0 1px 1px',
      font: '10px IRANSansMobileFaNum',
      color: '#6E7688',
      background: '#ffffffb3',
      direction: 'rtl',
      textAlign: 'center',
      pointerEvents: 'none',
    });
    return () => {
      // A map that was removed first has already dropped its controls.
      if (map.hasControl(scale)) map.removeControl(scale);
    };
  }, [maplibre, map]);
  return null;
}
