import { useMemo } from 'react';
import { useAppDispatch } from '../../core/store/store';
import { Scene } from '../../platform/ar/Scene';
import type { ScenePicture } from '../../platform/ar/SceneButton';
import { cardLabel } from '../cards/texts';
import { useAr } from '../generation';
import { sizeInSpace } from '../geometry';
import { openCard } from '../requests';
import { useFilteredAdvertisementPoints } from '../surroundings';
import type { PageProps } from './types';

/** The camera's picture and, once the compass is calibrated, the cards of the chosen kind. */
export function ArSceneComponent({ onCameraFailure }: Pick<PageProps, 'onCameraFailure'>) {
  const dispatch = useAppDispatch();
  const { mode, calibration, initial_direction } = useAr((ar) => ar.status);
  const { data, captured_data } = useAr((ar) => ar[mode]);
  const homePoints = useFilteredAdvertisementPoints();
  const points = mode === 'advertisements' ? homePoints : captured_data;
  const pictures = useMemo(
    () =>
      points.flatMap(({ id, uri, x, y, z, layoutSize, distance }): ScenePicture | [] => {
        const item = data.find((record) => record.id === id);
        if (!item || !calibration) return [];
        return {
          key: `${mode}-${id}`,
          uri,
          label: cardLabel(item, distance),
          position: [x, y, z],
          size: sizeInSpace(layoutSize, distance),
          onPress: () => dispatch(openCard(mode, id)),
        };
      }),
    [points, data, mode, calibration, dispatch],
  );
  // The cards are placed relative to the first heading, and so is the camera. So an error in that reading cancels out.
  return <Scene pictures={pictures} direction={Number(initial_direction)} onFailure={onCameraFailure} />;
}
