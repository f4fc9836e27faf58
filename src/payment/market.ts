import { AppConfig } from '../core/settings';

/** Other stores than Google's don't let the app sell packages or credit. */
export const sellsInApp = AppConfig.market_type === 'google_play';
