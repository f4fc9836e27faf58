/** Does nothing: a browser shows the page's background while the app starts. */
export function keepSplash(): void {}

export function hideSplash(): void {}
