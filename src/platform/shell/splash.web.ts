/** The browser shows the page's own background while the app starts. */
export function keepSplash(): void {}

export function hideSplash(): void {}
