import type { View } from './fabric';
import type { Layout } from './layout';
import { isControl, nameOf, roleOf } from './queries';
import { isScroller, isText, writtenText } from './views';

const describe = (view: View) => `The ${roleOf(view) ?? view.name} "${nameOf(view).slice(0, 40)}"`;

/** What is wrong with the places and sizes of the views in sight. */
export function layoutFaults(views: View[], layout: Layout): string[] {
  return views
    .filter((view) => isControl(view) || isScroller(view) || (isText(view) && writtenText(view).trim()))
    .filter((view) => layout.has(view))
    .flatMap((view) => {
      const { width, height } = layout.frameOf(view);
      return width && height ? [] : [`${describe(view)} measures ${Math.round(width)} × ${Math.round(height)}.`];
    });
}
