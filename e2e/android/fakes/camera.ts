/*
 * Reports a camera view as ready once it is mounted, and answers a capture with a file address
 * made from the view's tag, without drawing anything. Both fakes fault the run if the view has
 * unsuitable props.
 */
import { absent, type Fake, unusedClasses } from './fake';

export const CAMERA_VIEW = 'ViewManagerAdapter_ExpoCamera';

export const camera: Fake = (runtime) => {
  const { fabric, device, fault } = runtime;
  fabric.onMount(CAMERA_VIEW, (view) => {
    // An unset `facing` counts as back.
    if ((view.props.facing ?? 'back') !== 'back') fault('The camera looks at the user, not at the homes around.');
    // CameraX waits for a camera that is in use, and the library sends no event about that.
    if (!device.isCameraInUse) fabric.send(view, 'CameraReady');
  });
  return {
    ...unusedClasses(runtime, 'Picture'),
    ViewPrototypes: {},
    isModernBarcodeScannerAvailable: false,
    ...absent('Type', 'FlashMode', 'toggleRecordingAsyncAvailable'),
  };
};

export const viewShot: Fake = ({ fabric, fault }) => ({
  async captureRef(tag: number) {
    const view = fabric.views.find((candidate) => candidate.tag === tag);
    // A tag without a view and an unset `collapsable` fault too, since only an explicit false
    // passes.
    if (view?.props.collapsable !== false) fault('Android may have flattened the view that is to be captured.');
    return `file:///cache/snapshot-${tag}.png`;
  },
});
