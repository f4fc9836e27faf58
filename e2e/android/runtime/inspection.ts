import { SYSTEM_BARS } from './device';
import type { View } from './fabric';
import { type Layout, transformOf } from './layout';
import { isControl, nameOf, roleOf } from './queries';
import { isPage, isScroller, isText, writtenText } from './views';

/** It is enough if this much of a larger control can be touched. */
const FINGER = 48;
/** A drag that begins nearer to the left or right edge may be taken as the system's back gesture. */
const BACK_GESTURE = 40;
/** Both edges of a frame are rounded to pixels. */
const TOLERANCE = 0.7;

const isWords = (view: View) => isText(view) && writtenText(view).trim() !== '';

/** Views that a map or an animation moves, or that are invisible or hidden from screen readers, may be anywhere. */
const isAdrift = (view: View) =>
  view.name === 'MLRNMapView' ||
  view.props.opacity === 0 ||
  view.props.importantForAccessibility === 'no-hide-descendants' ||
  transformOf(view).some((step) => step.translateY);

const navigationBarOf = ({ screen }: Layout) => screen.height - SYSTEM_BARS.bottom;

function sizeFault(view: View, layout: Layout) {
  const { width, height } = layout.frameOf(view);
  return !(width && height) && `measures ${Math.round(width)} × ${Math.round(height)}`;
}

/** It must be possible to scroll a whole text, and the middle of a control, out from under each system bar. */
function barFault(view: View, layout: Layout, foot: number) {
  const path = layout.pathOf(view);
  if (isScroller(view) || path.some(isAdrift)) return false;
  const { y, height } = layout.boxOf(view);
  const beyondFinger = Math.max(0, height - FINGER) / 2;
  const spare = isText(view) ? layout.paddingOf(view) : { top: beyondFinger, bottom: beyondFinger };
  const overPages = (distance: (page: View) => number) =>
    path.filter(isPage).reduce((sum, page) => sum + distance(page), 0);
  const scrolled = overPages((page) => layout.offsetOf(page).y);
  const top = y + spare.top + scrolled;
  // A short page is treated as if its content filled it, as it could with a larger font or a line with an error.
  const overhang = overPages((page) => layout.contentSizeOf(page).height - layout.frameOf(page).height);
  const bottom = y + height - spare.bottom + scrolled - overhang;

  const above = SYSTEM_BARS.top - top;
  const below = bottom - (path.some(isPage) ? foot : navigationBarOf(layout));
  if (above > TOLERANCE) return `stays ${Math.round(above)} dp under the status bar`;
  return below > TOLERANCE && `stays ${Math.round(below)} dp under the navigation bar, or the buttons on it`;
}

/** The lower end of the visible page: the navigation bar, or the buttons that are fixed right above it. */
function footOf(views: View[], layout: Layout) {
  const bar = navigationBarOf(layout);
  const fixed = views.filter((view) => isControl(view) && !layout.pathOf(view).some(isScroller));
  const onBar = fixed
    .map((view) => layout.boxOf(view))
    .filter(({ y, height }) => Math.abs(y + height - bar) < TOLERANCE);
  return Math.min(bar, ...onBar.map(({ y }) => y));
}

/** A number with groups of digits, or before a large unit or the currency. Cut off, it reads as another amount. */
const AMOUNT = /\d,\d{3}|\d ?(هزار|میلیون|میلیارد|تریلیون|تومان)/;

/** The letters are lower than their line, which may stick out of a box by this much. */
const LEADING = 3;

/** A text needs the height of its lines. An amount needs that of all of them, however few it may take. */
function cutFault(view: View, layout: Layout) {
  const lacking = layout.lackingHeight(view, AMOUNT.test(writtenText(view)));
  return lacking > TOLERANCE && `is cut off: it is ${Math.round(lacking)} dp too low`;
}

/** The boxes around a view that have to hold it: those between it and a scroller, or whatever is placed freely. */
function boxesAround(view: View, layout: Layout) {
  const path = layout.pathOf(view);
  const end = path.findIndex((each, depth) => {
    const outer = path[depth + 1];
    return !outer || isScroller(outer) || isAdrift(each) || each.props.position === 'absolute';
  });
  return path.slice(1, end + 1);
}

/** A text that sticks out of its box lies on another, or is cut off. */
function overhangFault(view: View, layout: Layout) {
  const isAmount = AMOUNT.test(writtenText(view));
  const { top, bottom } = layout.paddingOf(view);
  for (const outer of boxesAround(view, layout)) {
    const { x, y, width, height } = layout.frameWithin(view, outer)!;
    const box = layout.frameOf(outer);
    const above = Math.max(-y - top, y + height - bottom - box.height);
    const aside = isAmount ? Math.max(-x, x + width - box.width) : 0;
    if (above > LEADING || aside > TOLERANCE) {
      return `sticks out of its box by ${Math.round(Math.max(above, aside))} dp`;
    }
  }
  return false;
}

function thumbFault(view: View, layout: Layout) {
  if (roleOf(view) !== 'slider') return false;
  const { x, width } = layout.boxOf(view);
  const fromEdge = Math.min(x + width / 2, layout.screen.width - x - width / 2);
  return (
    fromEdge < BACK_GESTURE - TOLERANCE && `rests ${Math.round(fromEdge)} dp from the edge, where a drag goes back`
  );
}

/** The faults in the sizes and places of the texts, controls and scrollers among the views. */
export function layoutFaults(views: View[], layout: Layout): string[] {
  const checked = views.filter((view) => (isWords(view) || isControl(view) || isScroller(view)) && layout.has(view));
  const foot = footOf(checked, layout);
  return checked.flatMap((view) => {
    const fault =
      sizeFault(view, layout) ||
      barFault(view, layout, foot) ||
      thumbFault(view, layout) ||
      (isText(view) && (cutFault(view, layout) || overhangFault(view, layout)));
    return fault ? [`The ${roleOf(view) ?? view.name} "${nameOf(view).slice(0, 40)}" ${fault}.`] : [];
  });
}
