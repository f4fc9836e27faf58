import { type Fake, SharedObject, unusedClasses } from './fake';

export const video: Fake = (runtime) => ({
  ViewPrototypes: {},
  VideoPlayer: class extends SharedObject {
    keepScreenOnWhilePlaying = true;

    play() {
      if (this.keepScreenOnWhilePlaying) runtime.fault('A film in the background keeps the screen awake.');
    }

    pause() {}
  },
  ...unusedClasses(runtime, 'VideoThumbnail'),
});
