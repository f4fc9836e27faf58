import { absent, type Fake, unusedClasses } from './fake';

export const CAMERA_VIEW = 'ViewManagerAdapter_ExpoCamera';

export const camera: Fake = (runtime) => ({
  ...unusedClasses(runtime, 'Picture'),
  ViewPrototypes: {},
  isModernBarcodeScannerAvailable: false,
  ...absent('Type', 'FlashMode', 'toggleRecordingAsyncAvailable'),
});

export const viewShot: Fake = ({ fabric, fault }) => ({
  async captureRef(tag: number) {
    const view = fabric.views.find((candidate) => candidate.tag === tag);
    if (view?.props.collapsable !== false) fault('Android may have flattened the view that is to be captured.');
    return `file:///cache/snapshot-${tag}.png`;
  },
});
