/*
 * Answers measurements from the layout that the runtime computed, through callbacks or, for
 * `getBoundingClientRect`, as a returned array. Each method first asks whether the layout knows
 * the view.
 */
import type { View } from '../runtime/fabric';
import type { Frame } from '../runtime/layout';
import { type Fake, ignored } from './fake';

type Report = (...values: number[]) => void;

const valuesOf = ({ x, y, width, height }: Frame) => [x, y, width, height];

/** The methods with which refs measure views, like React Native's `DOM.cpp`: zeros for a view without a frame. */
export const dom: Fake = ({ fabric: { layout } }) => {
  const inWindow = (view: View) => (layout.has(view) ? valuesOf(layout.boxInWindow(view)) : [0, 0, 0, 0]);
  return {
    linkRootNode: () => ({}),
    measure(view: View, report: Report) {
      if (!layout.has(view)) return report(0, 0, 0, 0, 0, 0);
      const [frame, box] = [layout.frameOf(view), layout.boxOf(view)];
      // The order differs from the other methods: the place from the frame comes first, then the
      // size, then the place from the box.
      report(frame.x, frame.y, box.width, box.height, box.x, box.y);
    },
    measureInWindow: (view: View, report: Report) => report(...inWindow(view)),
    measureLayout(view: View, outer: View, fail: Report, report: Report) {
      // A view without a frame ends in `fail`, as does a missing result of `frameWithin`; here
      // zeros are not reported.
      const frame = layout.has(view) && layout.frameWithin(view, outer);
      return frame ? report(...valuesOf(frame)) : fail();
    },
    getBoundingClientRect: inWindow,
    ...ignored('setNativeProps'),
  };
};
