import type { Size } from './device';
import { Flattening } from './flattening';
import { Layout, type Point } from './layout';
import { isScroller } from './views';

type Props = Record<string, unknown>;

/** React's internal record of a component. */
export interface Fiber {
  return: Fiber | null;
  memoizedProps: Props | null;
}

/** A native view, as React describes it. The styles are merged into its props. */
export interface View {
  tag: number;
  name: string;
  props: Props;
  children: View[];
  fiber: Fiber;
}

export const withDescendants = (views: View[], isIncluded = (_: View) => true): View[] =>
  views.filter(isIncluded).flatMap((view) => [view, ...withDescendants(view.children, isIncluded)]);

const TEXTS = ['RCTText', 'RCTVirtualText', 'RCTSelectableText', 'AndroidTextInput'];

/** The native half of React Native's renderer: it keeps the tree of views, and sends their events. */
export class Fabric {
  roots: View[] = [];
  readonly layout: Layout;
  /** The JavaScript responder keeps native scrollers around it from taking over the touch. */
  isNativeResponderBlocked = false;
  private readonly flattening = new Flattening();
  private dispatch: (fiber: Fiber, type: string, event: object) => void = () => {};
  private isMounted = true;
  private readonly mounted = new Set<number>();
  /** The last frame that was sent to each view with `onLayout`. */
  private readonly toldFrames = new Map<number, string>();
  private readonly commands: (() => void)[] = [];
  private readonly commandListeners = new Map<string, (view: View, parameters: unknown[]) => void>();
  /** How far each scroller could be scrolled after the last mount. */
  private readonly mountedRanges = new Map<number, Point>();
  private readonly mountListeners = new Map<string, (view: View) => void>();
  private readonly commitListeners: (() => void)[] = [];

  constructor(
    screen: Size,
    fontScale: number,
    private readonly fault: (message: string) => void,
  ) {
    this.layout = new Layout(screen, fontScale);
    this.onCommand('scrollTo', (scroller, parameters) => {
      const [x, y] = parameters as number[];
      const range = this.mountedRanges.get(scroller.tag) ?? { x, y };
      if (this.layout.has(scroller)) this.scrollTo(scroller, { x: Math.min(x, range.x), y: Math.min(y, range.y) });
    });
  }

  get views() {
    return withDescendants(this.roots);
  }

  /** Sends a view one of its events: `'Layout'` reaches `onLayout`. */
  send(view: View, event: string, payload: object = {}) {
    this.dispatch(view.fiber, `top${event}`, { target: view.tag, ...payload });
  }

  /** Scrolls to an offset, as far as the content allows, and sends the event. */
  scrollTo(scroller: View, offset: Partial<Point>) {
    const before = this.layout.offsetOf(scroller);
    this.layout.setOffset(scroller, { ...before, ...offset });
    const { x, y } = this.layout.offsetOf(scroller);
    if (x !== before.x || y !== before.y) this.send(scroller, 'Scroll', this.scrollEventOf(scroller));
  }

  /** The payload of a scroller's events. */
  scrollEventOf(scroller: View) {
    const { width, height } = this.layout.frameOf(scroller);
    return {
      contentOffset: this.layout.offsetOf(scroller),
      contentSize: this.layout.contentSizeOf(scroller),
      layoutMeasurement: { width, height },
    };
  }

  /** For a native view that sends an event by itself once it is mounted. */
  onMount(name: string, listener: (view: View) => void) {
    this.mountListeners.set(name, listener);
  }

  /** For a native view that reads its props. Called for each commit that is mounted. */
  onCommit(listener: () => void) {
    this.commitListeners.push(listener);
  }

  /** For a command that a ref sends to its view. */
  onCommand(command: string, listener: (view: View, parameters: unknown[]) => void) {
    this.commandListeners.set(command, listener);
  }

  /** Mounts the last commit of React, and returns whether there was a new one. */
  mount(): boolean {
    if (this.isMounted) return false;
    this.isMounted = true;
    // `MountItemDispatcher.kt` runs the commands first, on the views as they were.
    for (const command of this.commands.splice(0)) command();
    for (const listener of this.commitListeners) listener();
    for (const view of this.views) {
      if (isScroller(view) && this.layout.has(view)) this.mountedRanges.set(view.tag, this.layout.rangeOf(view));
      if (view.props.onLayout && this.layout.has(view)) this.tellFrame(view);
      if (this.mounted.has(view.tag)) continue;
      this.mounted.add(view.tag);
      this.mountListeners.get(view.name)?.(view);
    }
    return true;
  }

  private tellFrame(view: View) {
    const layout = this.layout.frameOf(view);
    if (this.toldFrames.get(view.tag) === JSON.stringify(layout)) return;
    this.toldFrames.set(view.tag, JSON.stringify(layout));
    this.send(view, 'Layout', { layout });
  }

  /** The methods that React calls. */
  manager() {
    const clone = (view: View, children: View[], props?: Props): View => ({
      ...view,
      children: [...children],
      props: { ...view.props, ...props },
    });
    return {
      createNode: (tag: number, name: string, _root: number, props: Props | null, fiber: Fiber): View => ({
        tag,
        name,
        props: props ?? {},
        children: [],
        fiber,
      }),
      cloneNodeWithNewProps: (view: View, props: Props) => clone(view, view.children, props),
      cloneNodeWithNewChildren: (view: View) => clone(view, []),
      cloneNodeWithNewChildrenAndProps: (view: View, props: Props) => clone(view, [], props),
      appendChild: (parent: View, child: View) => {
        if (child.name === 'RCTRawText' && !TEXTS.includes(parent.name)) {
          this.fault(`The text "${child.props.text}" stands outside a Text.`);
        }
        parent.children.push(child);
      },
      createChildSet: (): View[] => [],
      appendChildToSet: (set: View[], view: View) => set.push(view),
      completeRoot: (_root: number, views: View[]) => {
        this.roots = views;
        this.layout.update(views);
        for (const fault of this.flattening.faults(views)) this.fault(fault);
        this.isMounted = false;
      },
      registerEventHandler: (dispatch: Fabric['dispatch']) => {
        this.dispatch = dispatch;
      },
      findShadowNodeByTag_DEPRECATED: (tag: number) => this.views.find((view) => view.tag === tag),
      unstable_DiscreteEventPriority: 1,
      unstable_ContinuousEventPriority: 2,
      unstable_IdleEventPriority: 3,
      unstable_getCurrentEventPriority: () => 0,
      dispatchCommand: (view: View, command: string, parameters: unknown[]) => {
        this.commands.push(() => this.commandListeners.get(command)?.(view, parameters));
        this.isMounted = false;
      },
      setIsJSResponder: (_view: View, isResponder: boolean, blocksNative: boolean) => {
        this.isNativeResponderBlocked = isResponder && blocksNative;
      },
      configureNextLayoutAnimation() {},
      sendAccessibilityEvent() {},
    };
  }
}
