import { type ImageEntry, Images } from '@maplibre/maplibre-react-native';
import { createContext, type ReactNode, useContext, useEffect, useLayoutEffect, useMemo, useState } from 'react';
import type { PressTarget } from './presses';

type NamedImages = Record<string, ImageEntry>;

interface Host {
  images: NamedImages;
  setImages: (update: (images: NamedImages) => NamedImages) => void;
  pressTargets: Set<PressTarget>;
}

const HostContext = createContext<Host | null>(null);

/**
 * Holds what the layers of one map share. All images are in one `Images`, which stays mounted as long as the map: when
 * an `Images` is unmounted, its images are removed from the map, even if other layers still use them.
 */
export function LayerHost({ pressTargets, children }: { pressTargets: Set<PressTarget>; children: ReactNode }) {
  const [images, setImages] = useState<NamedImages>({});
  const host = useMemo(() => ({ images, setImages, pressTargets }), [images, pressTargets]);
  return (
    <HostContext value={host}>
      <Images images={images} />
      {children}
    </HostContext>
  );
}

/** Adds missing images to the map, and returns whether it has all of them. */
export function useMapImages(wanted: NamedImages): boolean {
  const { images, setImages } = useContext(HostContext)!;
  const hasAll = Object.keys(wanted).every((name) => name in images);
  useLayoutEffect(() => {
    if (!hasAll) setImages((known) => ({ ...wanted, ...known }));
  }, [hasAll, wanted, setImages]);
  return hasAll;
}

export function usePressTarget({ layers, onPress }: PressTarget): void {
  const { pressTargets } = useContext(HostContext)!;
  useEffect(() => {
    const target = { layers, onPress };
    pressTargets.add(target);
    return () => {
      pressTargets.delete(target);
    };
  }, [pressTargets, layers, onPress]);
}
