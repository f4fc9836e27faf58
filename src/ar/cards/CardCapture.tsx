import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { cwarn } from '../../core/log';
import { captureView } from '../../platform/ar/capture';
import { useLatest } from '../../platform/useLatest';
import type { PoiPoint } from '../types';

type CardPicture = Pick<PoiPoint, 'uri' | 'layoutSize'>;

export interface CaptureHandlers {
  onCaptured: (picture: CardPicture) => void;
  onFailure: () => void;
}

/** After this long a card counts as one that cannot be captured. */
const PATIENCE = 20_000;

/** Lays a card out beside the screen and takes its picture, once it has a size and is complete. */
export function CardCapture({
  isComplete = true,
  onCaptured,
  onFailure,
  children,
}: CaptureHandlers & { isComplete?: boolean; children: ReactNode }) {
  const holder = useRef<View>(null);
  const [layoutSize, setLayoutSize] = useState<CardPicture['layoutSize']>();
  const succeed = useLatest(onCaptured);
  const fail = useLatest(onFailure);

  useEffect(() => {
    const timer = setTimeout(() => fail.current(), PATIENCE);
    return () => clearTimeout(timer);
  }, [fail]);

  useEffect(() => {
    if (!isComplete || !layoutSize || !holder.current) return;
    let isWanted = true;
    captureView(holder.current).then(
      (uri) => isWanted && succeed.current({ uri, layoutSize }),
      (error) => {
        cwarn(error);
        if (isWanted) fail.current();
      },
    );
    return () => {
      isWanted = false;
    };
  }, [isComplete, layoutSize, succeed, fail]);

  return (
    <View
      ref={holder}
      // Otherwise Android flattens this view, since it draws nothing itself, and there is no native view to capture.
      collapsable={false}
      aria-hidden
      style={styles.holder}
      onLayout={({ nativeEvent: { layout } }) => setLayoutSize({ width: layout.width, height: layout.height })}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ holder: { position: 'absolute', top: -1000, left: -1000 } });
