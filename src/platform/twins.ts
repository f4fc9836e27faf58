/** Checked by the compiler alone: the browser's version of every service fits where the phone's is called. */
export type Fits<Phone, Browser extends Phone> = Browser;

/**
 * Each pair compares the types of two whole modules. The browser's module needs every export of
 * the phone's, with an assignable type, and may have more. `StatusBarLook`, for example, returns
 * null in the browser and a `ReactNode` on the phone; that fits, since null is a `ReactNode`,
 * while the opposite order would not. When an export is missing or differs, the error appears
 * here, on the line of that pair, even if no caller uses it yet. `typeof import` exists only for
 * types, so this list loads no module when the app runs. A new pair is compared only once it has a
 * line here.
 */
export type Twins = [
  Fits<typeof import('./ar/camera'), typeof import('./ar/camera.web')>,
  Fits<typeof import('./ar/capture'), typeof import('./ar/capture.web')>,
  Fits<typeof import('./map/Map'), typeof import('./map/Map.web')>,
  Fits<typeof import('./map/MapMarker'), typeof import('./map/MapMarker.web')>,
  Fits<typeof import('./map/MarkLayer'), typeof import('./map/MarkLayer.web')>,
  Fits<typeof import('./map/ShapeLayer'), typeof import('./map/ShapeLayer.web')>,
  Fits<typeof import('./map/preload'), typeof import('./map/preload.web')>,
  Fits<typeof import('./media/density'), typeof import('./media/density.web')>,
  Fits<typeof import('./media/film'), typeof import('./media/film.web')>,
  Fits<typeof import('./media/pictures'), typeof import('./media/pictures.web')>,
  Fits<typeof import('./notifications/alerts'), typeof import('./notifications/alerts.web')>,
  Fits<typeof import('./notifications/push'), typeof import('./notifications/push.web')>,
  Fits<typeof import('./sensors/orientation'), typeof import('./sensors/orientation.web')>,
  Fits<typeof import('./sensors/position'), typeof import('./sensors/position.web')>,
  Fits<typeof import('./sharing/clipboard'), typeof import('./sharing/clipboard.web')>,
  Fits<typeof import('./sharing/links'), typeof import('./sharing/links.web')>,
  Fits<typeof import('./sharing/share'), typeof import('./sharing/share.web')>,
  Fits<typeof import('./shell/appState'), typeof import('./shell/appState.web')>,
  Fits<typeof import('./shell/backButton'), typeof import('./shell/backButton.web')>,
  Fits<typeof import('./shell/device'), typeof import('./shell/device.web')>,
  Fits<typeof import('./shell/keyboard'), typeof import('./shell/keyboard.web')>,
  Fits<typeof import('./shell/splash'), typeof import('./shell/splash.web')>,
  Fits<typeof import('./shell/statusBar'), typeof import('./shell/statusBar.web')>,
  Fits<typeof import('./storage/storage'), typeof import('./storage/storage.web')>,
];
