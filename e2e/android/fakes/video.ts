import { type Fake, SharedObject, unusedClasses } from './fake';

export const video: Fake = (runtime) => ({
  ViewPrototypes: {},
  VideoPlayer: class extends SharedObject {
    keepScreenOnWhilePlaying = true;

    constructor() {
      super();
      // The library pauses every player when the app goes into the background, and does not start them again.
      runtime.events.on('appStateDidChange', ({ app_state }) => app_state === 'active' || this.pause());
    }

    play() {
      if (this.keepScreenOnWhilePlaying) runtime.fault('A film in the background keeps the screen awake.');
      runtime.device.isFilmPlaying = true;
    }

    pause() {
      runtime.device.isFilmPlaying = false;
    }
  },
  ...unusedClasses(runtime, 'VideoThumbnail'),
});
