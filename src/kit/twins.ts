/*
 * Pairs the types of four kit modules with those of their `.web` counterparts through `Fits`;
 * nothing here exists at run time.
 */
import type { Fits } from '../platform/twins';

export type Twins = [
  Fits<typeof import('./lists/PullToRefresh'), typeof import('./lists/PullToRefresh.web')>,
  Fits<typeof import('./lists/SnapScroller'), typeof import('./lists/SnapScroller.web')>,
  Fits<typeof import('./pictures/Animation'), typeof import('./pictures/Animation.web')>,
  Fits<typeof import('./theme/fonts'), typeof import('./theme/fonts.web')>,
];
