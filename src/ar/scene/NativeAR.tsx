import { Scene } from '../../platform/ar/Scene';
import type { ScenePicture } from '../../platform/ar/SceneButton';
import { calculatePOI } from '../geometry';
import type { DevicePosition, NativeArPoint } from '../types';
import type { PageProps } from './types';

interface NativeArProps extends Pick<PageProps, 'onCameraFailure'> {
  points: NativeArPoint[];
  device: DevicePosition;
  labelOf: (point: NativeArPoint, distance: number) => string;
  onCardClicked: (point: NativeArPoint) => void;
}

const NORTH = 0;
/** The box that a card is fitted into, as a share of its distance. */
const NEAREST_WIDTH = 0.32;
const FARTHEST_WIDTH = 0.2;
const FARTHEST = 500;
const ASPECT = 0.8;

/** Shows every card at eye level, a little smaller with distance: a compass alone is too inaccurate for more. */
export function NativeAR({ points, device, labelOf, onCardClicked, onCameraFailure }: NativeArProps) {
  const pictures = points.map((point): ScenePicture => {
    const { x, z } = calculatePOI([point.longitude, point.latitude], device.latitude, device.longitude, NORTH);
    const distance = Math.hypot(x, z);
    const share = NEAREST_WIDTH - (NEAREST_WIDTH - FARTHEST_WIDTH) * Math.min(distance / FARTHEST, 1);
    const width = Math.max(distance, 1) * share;
    return {
      key: `${point.type}-${point.id}`,
      uri: point.path,
      label: labelOf(point, distance),
      position: [x, 0, z],
      size: { width, height: width * ASPECT },
      onPress: () => onCardClicked(point),
    };
  });
  return <Scene pictures={pictures} direction={NORTH} onFailure={onCameraFailure} />;
}
