import { CameraView } from 'expo-camera';
import { type ReactNode, useEffect, useState } from 'react';
// biome-ignore lint/correctness/useReactNativePlatformComponents: in this layer the file without a suffix is Android's
import { PermissionsAndroid, StyleSheet } from 'react-native';
import { useIsInFront } from '../shell/useIsInFront';
import { useLatest } from '../useLatest';

/** `busy`: there is a camera, but it doesn't start, usually because another app is using it. */
export type CameraProblem = 'denied' | 'missing' | 'busy';

export interface CameraPictureProps {
  onFailure: (problem: CameraProblem) => void;
}

/** Android shows this to users who have refused the permission before. */
const rationale = {
  title: 'Camera Permission',
  message: 'Varno needs to access your camera so you can use AR.',
  buttonPositive: 'متوجه شدم',
};

export async function askForCamera(): Promise<'granted' | CameraProblem> {
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA, rationale);
  return answer === PermissionsAndroid.RESULTS.GRANTED ? 'granted' : 'denied';
}

/** After this time the camera counts as busy. Android reports no error, but waits until the other app has closed it. */
const TIME_TO_OPEN = 8000;

/** What the back camera sees, covering its parent. The camera runs while this is mounted. */
export function CameraPicture({ onFailure }: CameraPictureProps): ReactNode {
  const [hasOpened, setHasOpened] = useState(false);
  const isAwaited = useIsInFront() && !hasOpened;
  const fail = useLatest(onFailure);
  useEffect(() => {
    if (!isAwaited) return;
    const timer = setTimeout(() => fail.current('busy'), TIME_TO_OPEN);
    return () => clearTimeout(timer);
  }, [isAwaited, fail]);
  return (
    <CameraView
      facing="back"
      mute
      style={StyleSheet.absoluteFill}
      onCameraReady={() => setHasOpened(true)}
      onMountError={() => onFailure('busy')}
    />
  );
}
