import { Direction, Edge, type Node } from 'yoga-layout';
import { type Size, SYSTEM_BARS } from './device';
import type { View } from './fabric';
import { isDisplayed, isModal, isPage, isScroller } from './views';
import { createNode, measuresItself, setMeasure, setStyle, textSize } from './yoga';

export type Point = { x: number; y: number };
export type Frame = Point & Size;

const ORIGIN: Point = { x: 0, y: 0 };

/** Applies one step of a style's `transform` to a point, which is relative to the middle of the view. */
function transformed({ x, y }: Point, step: Record<string, number | string>): Point {
  const { translateX = 0, translateY = 0, scale = 1, scaleX = scale, scaleY = scale } = step as Record<string, number>;
  const rotate = String(step.rotate ?? 0);
  const angle = Number.parseFloat(rotate) * (rotate.endsWith('deg') ? Math.PI / 180 : 1);
  return {
    x: (x * Math.cos(angle) - y * Math.sin(angle)) * scaleX + translateX,
    y: (x * Math.sin(angle) + y * Math.cos(angle)) * scaleY + translateY,
  };
}

export const transformOf = ({ props }: View) => (props.transform ?? []) as Record<string, number | string>[];

/** The layout of the views, calculated by React Native's own engine. Sizes are in dp, and a tag identifies a view. */
export class Layout {
  private readonly root = createNode();
  private readonly placed = new Map<number, { view: View; parent?: number; node: Node; offset: Point }>();
  private roots: View[] = [];

  constructor(
    readonly screen: Size,
    private readonly fontScale: number,
  ) {}

  /** Updates the layout after a commit. Views that React has not cloned keep theirs, as in Fabric. */
  update(roots: View[]) {
    this.setChildren(this.root, undefined, this.roots, roots);
    this.roots = roots;
    this.root.calculateLayout(this.screen.width, this.screen.height, Direction.LTR);
  }

  /** The view and its ancestors, up to the window of the app or of a modal. Empty if the view is no longer mounted. */
  pathOf({ tag }: Pick<View, 'tag'>): View[] {
    const placed = this.placed.get(tag);
    if (!placed) return [];
    const { view, parent } = placed;
    return parent === undefined || isModal(view) ? [view] : [view, ...this.pathOf({ tag: parent })];
  }

  /** Whether it has a frame: it is mounted, displayed, and not a part of a text. */
  has(view: View): boolean {
    const path = this.pathOf(view);
    return path.length > 0 && path.every(isDisplayed);
  }

  /** The frame within the parent, as in `onLayout`. */
  frameOf(view: View): Frame {
    const { left, top, width, height } = this.placed.get(view.tag)!.node.getComputedLayout();
    return isModal(view) ? { ...ORIGIN, width, height } : { x: left, y: top, width, height };
  }

  /** The padding at the top and at the bottom of a view. */
  paddingOf(view: View) {
    const { node } = this.placed.get(view.tag)!;
    return { top: node.getComputedPadding(Edge.Top), bottom: node.getComputedPadding(Edge.Bottom) };
  }

  /** How much too low a text is for its lines: all of them, or as many as it may have. */
  lackingHeight(text: View, needsAllLines: boolean) {
    const { node } = this.placed.get(text.tag)!;
    const { width, height } = this.frameOf(text);
    const { top, bottom } = this.paddingOf(text);
    const room = width - node.getComputedPadding(Edge.Left) - node.getComputedPadding(Edge.Right);
    const whole = textSize(text, room, this.fontScale, needsAllLines ? Number.POSITIVE_INFINITY : undefined);
    return whole.height - (height - top - bottom);
  }

  /** The place of a view's point on the screen, after scrolling and transforms. */
  toScreen(view: View, point: Point): Point {
    return this.pathOf(view).reduce((inner, outer, depth) => {
      const { x, y, width, height } = this.frameOf(outer);
      const offset = depth ? this.offsetOf(outer) : ORIGIN;
      const fromMiddle = { x: inner.x - offset.x - width / 2, y: inner.y - offset.y - height / 2 };
      const moved = transformOf(outer).reduceRight(transformed, fromMiddle);
      return { x: x + width / 2 + moved.x, y: y + height / 2 + moved.y };
    }, point);
  }

  /** The rectangle that a view covers on the screen, as in `measure`. */
  boxOf(view: View): Frame {
    const { width, height } = this.frameOf(view);
    const corners = [0, width].flatMap((x) => [0, height].map((y) => this.toScreen(view, { x, y })));
    const [xs, ys] = [corners.map(({ x }) => x), corners.map(({ y }) => y)];
    const [x, y] = [Math.min(...xs), Math.min(...ys)];
    return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
  }

  /** The box as in `measureInWindow`: it counts from below the status bar, or in a modal from the top of the screen. */
  boxInWindow(view: View): Frame {
    const box = this.boxOf(view);
    return this.pathOf(view).some(isModal) ? box : { ...box, y: box.y - SYSTEM_BARS.top };
  }

  /** The frame as in `measureLayout`, without scrolling and transforms. Null if `outer` doesn't contain the view. */
  frameWithin(view: View, outer: View): Frame | null {
    const path = this.pathOf(view);
    const depth = path.findIndex(({ tag }) => tag === outer.tag);
    if (depth < 0) return null;
    const frames = path.slice(0, depth).map((step) => this.frameOf(step));
    const along = (axis: keyof Point) => frames.reduce((sum, frame) => sum + frame[axis], 0);
    return { ...this.frameOf(view), x: along('x'), y: along('y') };
  }

  contentSizeOf(scroller: View): Size {
    const { width, height } = this.frameOf(this.placed.get(scroller.tag)!.view.children[0]);
    return { width, height };
  }

  /** How far a scroller can be scrolled. */
  rangeOf(scroller: View): Point {
    const [frame, content] = [this.frameOf(scroller), this.contentSizeOf(scroller)];
    return isPage(scroller)
      ? { x: 0, y: Math.max(0, content.height - frame.height) }
      : { x: Math.max(0, content.width - frame.width), y: 0 };
  }

  /** How far a view is scrolled: never beyond its content, which may have shrunk. */
  offsetOf(view: View): Point {
    if (!isScroller(view)) return ORIGIN;
    const { offset } = this.placed.get(view.tag)!;
    const range = this.rangeOf(view);
    return { x: Math.max(0, Math.min(offset.x, range.x)), y: Math.max(0, Math.min(offset.y, range.y)) };
  }

  setOffset(scroller: View, offset: Point) {
    this.placed.get(scroller.tag)!.offset = offset;
  }

  private place(view: View, parent?: number): Node {
    const before = this.placed.get(view.tag);
    if (before?.view === view) return before.node;
    const { node = createNode(), offset = ORIGIN } = before ?? {};
    this.placed.set(view.tag, { view, parent, node, offset });

    if (view.props !== before?.view.props) {
      setStyle(node, isModal(view) ? { ...view.props, ...this.screen, position: 'absolute' } : view.props);
    }
    // Android scrolls to this prop whenever it changes.
    const { contentOffset } = view.props;
    if (contentOffset && JSON.stringify(contentOffset) !== JSON.stringify(before?.view.props.contentOffset)) {
      this.setOffset(view, contentOffset as Point);
    }
    if (measuresItself(view)) setMeasure(node, view, this.fontScale);
    else this.setChildren(node, view.tag, before?.view.children ?? [], view.children);
    return node;
  }

  private setChildren(node: Node, parent: number | undefined, before: View[], children: View[]) {
    const nodes = children.map((child) => this.place(child, parent));
    if (before.length === children.length && before.every(({ tag }, index) => tag === children[index].tag)) return;
    for (const child of before) {
      node.removeChild(this.placed.get(child.tag)!.node);
      if (!children.some(({ tag }) => tag === child.tag)) this.forget(child);
    }
    for (const [index, child] of nodes.entries()) node.insertChild(child, index);
  }

  private forget(view: View) {
    this.placed.get(view.tag)?.node.free();
    this.placed.delete(view.tag);
    for (const child of view.children) this.forget(child);
  }
}
