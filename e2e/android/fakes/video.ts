import { type Fake, SharedObject, unusedClasses } from './fake';

export const video: Fake = (runtime) => ({
  ViewPrototypes: {},
  VideoPlayer: class extends SharedObject {
    keepScreenOnWhilePlaying = true;

    constructor() {
      super();
      // The library pauses every player when the app is left, and starts none when it is back.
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
