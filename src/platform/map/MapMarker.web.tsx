/*
 * Puts React content at a coordinate of the browser's map. The library moves a plain element
 * about, and React renders the children into that same element through a portal, so neither has to
 * know how the other works.
 */
import { type MouseEvent, useEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { useMap } from './browser/mapContext.web';
import type { MapMarkerProps } from './types';

function createElement() {
  const element = document.createElement('div');
  Object.assign(element.style, { position: 'absolute', top: 0, left: 0, willChange: 'transform' });
  return element;
}

export function MapMarker({ point, anchor = 'bottom', label, onPress, stopsPress = true, children }: MapMarkerProps) {
  const { maplibre, map } = useMap();
  // Made once and kept, since it is the target of the portal as well as the element of the marker.
  const [element] = useState(createElement);
  const { latitude, longitude } = point;

  const marker = useRef<InstanceType<typeof maplibre.Marker>>(undefined);
  useEffect(() => {
    const created = new maplibre.Marker({ element, anchor });
    marker.current = created;
    return () => {
      created.remove();
    };
  }, [maplibre, element, anchor]);
  // Depends on the two numbers, not on `point`, so a new object with the same coordinates doesn't
  // touch the marker.
  useEffect(() => {
    marker.current?.setLngLat([longitude, latitude]).addTo(map);
  }, [map, longitude, latitude]);

  // The map listens on an element around this one, and takes each click that reaches it as a press on the map.
  const press = (event: MouseEvent) => {
    if (stopsPress) event.stopPropagation();
    onPress?.();
  };
  const content = onPress ? (
    <button type="button" aria-label={label} onClick={press} style={plain}>
      {children}
    </button>
  ) : (
    children
  );
  return createPortal(content, element);
}

const plain = { display: 'block', padding: 0, border: 0, background: 'none', font: 'inherit', cursor: 'pointer' };
