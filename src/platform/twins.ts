/** Checked by the compiler alone: the browser's version of every service fits where the phone's is called. */
type Fits<Phone, Browser extends Phone> = Browser;

export type Twins = [
  Fits<typeof import('./appState'), typeof import('./appState.web')>,
  Fits<typeof import('./backButton'), typeof import('./backButton.web')>,
  Fits<typeof import('./clipboard'), typeof import('./clipboard.web')>,
  Fits<typeof import('./device'), typeof import('./device.web')>,
  Fits<typeof import('./film'), typeof import('./film.web')>,
  Fits<typeof import('./heading'), typeof import('./heading.web')>,
  Fits<typeof import('./keyboard'), typeof import('./keyboard.web')>,
  Fits<typeof import('./links'), typeof import('./links.web')>,
  Fits<typeof import('./notices'), typeof import('./notices.web')>,
  Fits<typeof import('./pictures'), typeof import('./pictures.web')>,
  Fits<typeof import('./position'), typeof import('./position.web')>,
  Fits<typeof import('./push'), typeof import('./push.web')>,
  Fits<typeof import('./share'), typeof import('./share.web')>,
  Fits<typeof import('./splash'), typeof import('./splash.web')>,
  Fits<typeof import('./statusBar'), typeof import('./statusBar.web')>,
  Fits<typeof import('./storage'), typeof import('./storage.web')>,
];
