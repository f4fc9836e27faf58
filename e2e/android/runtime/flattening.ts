import type { View } from './fabric';
import { isField, isModal, isScroller } from './views';

const isSet = (value: unknown, ...neutral: unknown[]) =>
  value !== undefined && value !== null && value !== false && !neutral.includes(value);

/** The props that keep a plain view from being flattened, with the values that don't, from `ViewShadowNode.cpp`. */
const STACKING: Record<string, unknown[]> = {
  accessible: [],
  cursor: ['auto'],
  elevation: [0],
  importantForAccessibility: ['auto'],
  nativeID: [''],
  opacity: [1],
  overflow: ['visible'],
  pointerEvents: ['auto', 'box-none'],
  removeClippedSubviews: [],
  shadowColor: [],
  transform: [],
  zIndex: [],
};
const TOUCH_HANDLER = /^on(Touch|Pointer)|^on.*Responder/;

/** Whether Android's view contains the children. Those of a flattened view are moved to the next view above it. */
export const holdsChildren = ({ name, props }: View) =>
  name !== 'RCTView' ||
  props.collapsable === false ||
  props.display === 'none' ||
  Object.keys(props).some(
    (prop) => (prop in STACKING || TOUCH_HANDLER.test(prop)) && isSet(props[prop], ...(STACKING[prop] ?? [])),
  );

/** Whether the view would lose its surface, its focus, its window or a touch when it is detached. */
const hasState = (view: View) =>
  isField(view) || isScroller(view) || isModal(view) || /MapView|Camera_|Video|Lottie/.test(view.name);

/** Detects when a commit moves a view with such a state into other native parents. */
export class Flattening {
  private parents = new Map<number, string>();

  /** Returns the faults of a new commit. */
  faults(roots: View[]): string[] {
    const before = this.parents;
    this.parents = new Map();
    const visit = (view: View, parents: string, isHeld: boolean): string[] => {
      if (hasState(view)) this.parents.set(view.tag, parents);
      if (before.has(view.tag) && before.get(view.tag) !== parents) {
        return [
          `A ${view.name} is detached, as a view around it is flattened or unflattened: it needs collapsable={false}.`,
        ];
      }
      const inner = isHeld || holdsChildren(view) ? `${parents} ${view.tag}` : parents;
      return view.children.flatMap((child) => visit(child, inner, view.props.collapsableChildren === false));
    };
    return roots.flatMap((root) => visit(root, '', false));
  }
}
