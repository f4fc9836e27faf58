import { WINDOW } from './device';

type Props = Record<string, unknown>;

/** React's own record of a component. */
export interface Fiber {
  return: Fiber | null;
  memoizedProps: Props | null;
}

/** A native view, as React has described it. Styles stand flat among its props. */
export interface View {
  tag: number;
  name: string;
  props: Props;
  children: View[];
  fiber: Fiber;
}

export const withDescendants = (views: View[], isIncluded = (_: View) => true): View[] =>
  views.filter(isIncluded).flatMap((view) => [view, ...withDescendants(view.children, isIncluded)]);

/** Nothing is really laid out: a view has the size that its style names, or else room enough. */
export function frameOf({ props: { width, height } }: View) {
  return {
    x: 0,
    y: 0,
    width: typeof width === 'number' ? width : WINDOW.width,
    height: typeof height === 'number' ? height : 600,
  };
}

const TEXTS = ['RCTText', 'RCTVirtualText', 'RCTSelectableText', 'AndroidTextInput'];

/** The native half of React Native's renderer: it keeps the tree of views, and sends their events. */
export class Fabric {
  roots: View[] = [];
  private dispatch: (fiber: Fiber, type: string, event: object) => void = () => {};
  private isMounted = true;
  private readonly mounted = new Set<number>();
  private readonly laidOut = new Set<number>();
  private readonly mountListeners = new Map<string, (view: View) => void>();

  constructor(private readonly fault: (message: string) => void) {}

  get views() {
    return withDescendants(this.roots);
  }

  /** Sends a view one of its events: `'Layout'` reaches `onLayout`. */
  send(view: View, event: string, payload: object = {}) {
    this.dispatch(view.fiber, `top${event}`, { target: view.tag, ...payload });
  }

  /** For a native view that has something to say by itself once it is there. */
  onMount(name: string, listener: (view: View) => void) {
    this.mountListeners.set(name, listener);
  }

  /** Mounts what React has committed, and returns whether there was anything. */
  mount(): boolean {
    if (this.isMounted) return false;
    this.isMounted = true;
    for (const view of this.views) {
      if (view.props.onLayout && !this.laidOut.has(view.tag)) {
        this.laidOut.add(view.tag);
        this.send(view, 'Layout', { layout: frameOf(view) });
      }
      if (this.mounted.has(view.tag)) continue;
      this.mounted.add(view.tag);
      this.mountListeners.get(view.name)?.(view);
    }
    return true;
  }

  /** What React calls. */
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
      dispatchCommand() {},
      setIsJSResponder() {},
      configureNextLayoutAnimation() {},
      sendAccessibilityEvent() {},
    };
  }
}
