import type { BrowserContextOptions } from 'playwright-core';

/** The phone on which journeys and measurements run, located in the north of Tehran. */
export const phone: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  deviceScaleFactor: 2,
  hasTouch: true,
  isMobile: true,
  locale: 'fa-IR',
  timezoneId: 'Asia/Tehran',
  geolocation: { latitude: 35.79195, longitude: 51.43068 },
  permissions: ['geolocation'],
};
