import { useMemo, useState } from 'react';
import { type GestureResponderEvent, PanResponder } from 'react-native';
import type { PictureSize } from '../../platform/media/pictures';
import { useLatest } from '../../platform/useLatest';
import { centred, type Placement, settle, zoomed } from './crop';

/** The distance between two fingers, or null with one. */
function spread({ nativeEvent: { touches } }: GestureResponderEvent) {
  const [one, other] = touches;
  return other ? Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY) : null;
}

/** The placement of the picture under the frame. The user moves it with one finger, and zooms with two. */
export function usePlacement(picture: PictureSize, frame: PictureSize) {
  const [placement, setPlacement] = useState(centred);
  const change = useLatest((next: (from: Placement) => Placement) =>
    setPlacement((from) => settle(next(from), picture, frame)),
  );

  const { panHandlers } = useMemo(() => {
    let last = { dx: 0, dy: 0, fingers: null as number | null };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        last = { dx: 0, dy: 0, fingers: null };
      },
      onPanResponderMove: (event, { dx, dy }) => {
        const fingers = spread(event);
        const { dx: lastX, dy: lastY, fingers: lastFingers } = last;
        last = { dx, dy, fingers };
        // When a second finger is put down or lifted, the middle of the touches jumps. The picture must not follow it.
        if ((fingers === null) !== (lastFingers === null)) return;
        const factor = fingers && lastFingers ? fingers / lastFingers : 1;
        change.current((from) => {
          const { zoom, x, y } = zoomed(from, factor);
          return { zoom, x: x + dx - lastX, y: y + dy - lastY };
        });
      },
    });
  }, [change]);

  return { placement, panHandlers, zoomBy: (factor: number) => change.current((from) => zoomed(from, factor)) };
}
