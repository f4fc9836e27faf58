/*
 * Opens the back camera in a browser, either briefly to ask for permission or as a live picture.
 * `openCamera` returns a stream or the name of a problem, which callers tell apart by `typeof`.
 * Whoever opens a stream also closes it, or the camera would stay on.
 */
import { type CSSProperties, useEffect, useRef } from 'react';
import { useLatest } from '../useLatest';
import type { CameraPictureProps, CameraProblem } from './camera';

export type { CameraPictureProps, CameraProblem };

/**
 * Other errors, such as `NotReadableError`, count as `busy`.
 */
const problems: Record<string, CameraProblem> = { NotAllowedError: 'denied', NotFoundError: 'missing' };

async function openCamera(): Promise<MediaStream | CameraProblem> {
  // `mediaDevices` doesn't exist on pages that are not served over https.
  if (!navigator.mediaDevices) return 'missing';
  try {
    // Without `await`, a rejection would bypass the `catch`. `facingMode` is only a preference
    // here, so a device with just a front camera works too.
    return await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment', width: 1280 } });
  } catch (error) {
    return problems[(error as DOMException).name] ?? 'busy';
  }
}

function close(camera: MediaStream | CameraProblem) {
  if (typeof camera !== 'string') for (const track of camera.getTracks()) track.stop();
}

/** Opens the camera for a moment, since a browser asks for the permission only then. */
export async function askForCamera(): Promise<'granted' | CameraProblem> {
  const camera = await openCamera();
  close(camera);
  return typeof camera === 'string' ? camera : 'granted';
}

export function CameraPicture({ onFailure }: CameraPictureProps) {
  const video = useRef<HTMLVideoElement>(null);
  const fail = useLatest(onFailure);
  useEffect(() => {
    let isMounted = true;
    const opening = openCamera();
    opening.then((camera) => {
      // After unmounting, neither a picture nor a problem is of use. The cleanup below closes the
      // stream.
      if (!isMounted || !video.current) return;
      if (typeof camera === 'string') return fail.current(camera);
      video.current.srcObject = camera;
      // `ended` fires when the browser or device ends the track, not after `stop()`, so closing
      // the camera reports no problem.
      for (const track of camera.getTracks()) track.onended = () => fail.current('busy');
    });
    return () => {
      isMounted = false;
      // Going through the promise also closes a camera that opens only after the unmount, for
      // example when permission is given late.
      opening.then(close);
    };
  }, [fail]);
  return <video ref={video} autoPlay muted playsInline style={cover} />;
}

const cover: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' };
