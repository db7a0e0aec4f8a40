/*
 * Plays the native half of React Native's Fabric renderer: React calls the functions on
 * `nativeFabricUIManager`, and they build trees of plain objects. React makes and clones nodes,
 * gathers them in a child set and hands that to `completeRoot`; from then on `all` walks it, and
 * `tellPlaces` reports made-up sizes back as events. Events go the other way, through `send` to
 * the dispatcher that React registered, so a `send` before `registerEventHandler` ends as a
 * complaint. Because React keeps older clones of a view, commands and measuring first look up the
 * committed one by its tag.
 */
import type { ComponentShape } from '@react-native/codegen/lib/CodegenSchema';

import type { Engine } from '../engine/createEngine';
import { SCREEN } from '../screenSize';
import { createViewCheck } from './createViewCheck';

type Props = Record<string, unknown>;

/** React's own record of a component. */
export interface Fiber {
  pendingProps: Props;
  stateNode?: { canonical?: { currentProps: Props } };
  _debugOwner?: Fiber;
  type?: { displayName?: string; name?: string } | string;
}

/** A view as the phone would draw it. */
export interface NativeView {
  tag: number;
  kind: string;
  props: Props;
  fiber: Fiber;
  children: NativeView[];
  /**
   * Set by each walk of `all`, so a node that no walk has reached has none, and a clone carries
   * its predecessor's until the next walk.
   */
  parent?: NativeView;
}

/** What the app gave the view's component, before the toolkit chose what the phone gets. */
export const givenTo = ({ fiber }: NativeView) =>
  fiber.stateNode?.canonical?.currentProps ?? fiber.pendingProps;

/** The view and all inside it. */
export const within = (view: NativeView): NativeView[] => [view, ...view.children.flatMap(within)];

type Box = [x: number, y: number, width: number, height: number];
type Dispatch = (fiber: Fiber, name: string, event: unknown) => void;

/** Properties that stand no more are told as null. */
const merge = (props: Props, changes: Props | null) =>
  Object.fromEntries(Object.entries({ ...props, ...changes }).filter(([, value]) => value !== null));

/** Nothing is laid out, so each kind of view has a size of its own. */
function boxOf({ kind, props }: NativeView): Box {
  // A screen without a height fills the phone, while a plain `RCTView` is 60 high.
  const usual = /Scroll|Screen|Root|Modal/.test(kind) ? SCREEN.height : 60;
  // Only numbers count: a width of '50%' falls back to the full width of the screen.
  const size = (value: unknown, other: number) => (typeof value === 'number' ? value : other);
  return [0, 0, size(props.width, SCREEN.width), size(props.height, usual)];
}

/** The side that React Native's renderer talks to: it keeps the views, checks them and sends their events. */
export function createRenderer(
  engine: Engine,
  complain: (text: string) => void,
  components: Record<string, ComponentShape>,
) {
  const check = createViewCheck(engine, complain, components);
  const roots = new Map<number, NativeView[]>();
  /** What each view was last told about its place. */
  const told = new Map<number, string>();
  // An object rather than a variable, since `engine.call` looks the function up by name at the
  // time of the call.
  const handler: { dispatch?: Dispatch } = {};

  const send = (view: NativeView, name: string, event: object = {}) =>
    engine.call(handler, 'dispatch', view.fiber, name, { target: view.tag, ...event });

  /** All views, from the back to the front. */
  function all() {
    const list: NativeView[] = [];
    // A parent is listed before its children and linked before they are visited; whoever filters
    // the list can decide about a parent first.
    const visit = (view: NativeView, parent?: NativeView) => {
      view.parent = parent;
      list.push(view);
      view.children.forEach((child) => visit(child, view));
    };
    roots.forEach((views) => views.forEach((view) => visit(view)));
    return list;
  }
  // A view that isn't in a committed tree stands for itself.
  const newest = (view: NativeView) => all().find(({ tag }) => tag === view.tag) ?? view;

  // Without this memory, an `onLayout` that sets state would cause a commit, which tells the
  // places again, and so on without end. A height that goes from 60 to 80 changes the text and is
  // told.
  function tellOnce(view: NativeView, name: string, event: object) {
    const text = JSON.stringify(event);
    if (told.get(view.tag) === text) return;
    told.set(view.tag, text);
    send(view, name, event);
  }

  function tellPlaces() {
    for (const view of all()) {
      const [x, y, width, height] = boxOf(view);
      if (view.kind === 'RNCSafeAreaProvider') {
        // The frame takes the height of the screen, because `boxOf` would make a provider without
        // a height only 60 high.
        tellOnce(view, 'topInsetsChange', {
          insets: SCREEN.insets,
          frame: { x, y, width, height: SCREEN.height },
        });
      } else if (view.props.onLayout) {
        tellOnce(view, 'topLayout', { layout: { x, y, width, height } });
      }
    }
  }

  function scroll(view: NativeView, x: number, y: number) {
    // The content is ten screens high, so after `scrollToEnd`, which moves down by one, 10 - 1 - 1
    // = 8 heights still lie below.
    const event = {
      contentOffset: { x, y },
      contentSize: { width: SCREEN.width * 10, height: SCREEN.height * 10 },
      layoutMeasurement: { width: SCREEN.width, height: SCREEN.height },
      contentInset: { top: 0, left: 0, right: 0, bottom: 0 },
      zoomScale: 1,
    };
    send(view, 'topScroll', event);
    send(view, 'topMomentumScrollEnd', event);
  }

  // A command that has no entry here is passed over by `dispatchCommand`.
  const COMMANDS: Record<string, (view: NativeView, ...args: number[]) => void> = {
    focus: (view) => send(view, 'topFocus'),
    blur: (view) => send(view, 'topBlur'),
    scrollTo: scroll,
    scrollToEnd: (view) => scroll(view, 0, SCREEN.height),
  };

  // The callback takes six numbers: the box, then its place on the page. As every box starts at 0,
  // 0, a plain view gives 0, 0, the screen's width, 60, 0, 0.
  function measure(view: NativeView, tell: (...box: number[]) => void) {
    const box = boxOf(newest(view));
    tell(...box, box[0], box[1]);
  }
  const measureInWindow = (view: NativeView, tell: (...box: Box) => void) => tell(...boxOf(newest(view)));
  const measureLayout = (view: NativeView, _other: unknown, _fail: unknown, tell: (...box: Box) => void) =>
    tell(...boxOf(newest(view)));

  // Leaves the old node as it was: React may still hold it, so the copy gets a list of children of
  // its own. The children themselves are shared. Only the changes are checked, as the other
  // properties were checked when they came in.
  const clone = (view: NativeView, children: NativeView[] | undefined, changes: Props | null): NativeView => {
    if (changes) check.props(view.kind, changes);
    return { ...view, children: [...(children ?? [])], props: merge(view.props, changes) };
  };
  const ignore = () => undefined;
  engine.global.nativeFabricUIManager = {
    createNode(tag: number, kind: string, _root: number, props: Props, fiber: Fiber): NativeView {
      check.props(kind, props);
      // The style is read from the fiber, since React has already spread it over `props` here.
      check.style(kind, fiber);
      return { tag, kind, props: merge({}, props), fiber, children: [] };
    },
    cloneNode: (view: NativeView) => clone(view, view.children, null),
    cloneNodeWithNewChildren: (view: NativeView, children?: NativeView[]) => clone(view, children, null),
    cloneNodeWithNewProps: (view: NativeView, changes: Props) => clone(view, view.children, changes),
    // React calls this with children and properties or with properties alone; in the second case
    // the list starts empty.
    cloneNodeWithNewChildrenAndProps: (view: NativeView, ...rest: [NativeView[], Props] | [Props]) =>
      rest.length === 2 ? clone(view, ...rest) : clone(view, undefined, rest[0]),
    // Changes the parent in place, which older clones don't notice because each node has its own
    // list.
    appendChild(parent: NativeView, child: NativeView) {
      parent.children.push(child);
      return parent;
    },
    createChildSet: () => [],
    appendChildToSet: (views: NativeView[], child: NativeView) => void views.push(child),
    completeRoot(root: number, views: NativeView[]) {
      roots.set(root, views);
      // Told from a timer, after React has finished the commit, so that layout handlers don't run
      // in the middle of it.
      engine.after(tellPlaces);
    },
    registerEventHandler: (dispatch: Dispatch) => (handler.dispatch = dispatch),
    // The view is looked up when the timer fires, so a command given during a commit reaches the
    // newly committed view.
    dispatchCommand: (view: NativeView, name: string, args: number[]) =>
      engine.after(() => COMMANDS[name]?.(newest(view), ...args)),
    measure,
    measureInWindow,
    measureLayout,
    getBoundingClientRect: boxOf,
    findNodeAtPoint: (_view: unknown, _x: number, _y: number, tell: (found: null) => void) => tell(null),
    // Nothing moves, so an animation has ended as soon as it is set up.
    configureNextLayoutAnimation: (_config: object, tellEnd?: () => void) => tellEnd?.(),
    compareDocumentPosition: () => 0,
    setNativeProps: ignore,
    sendAccessibilityEvent: ignore,
    setIsJSResponder: ignore,
    unstable_DefaultEventPriority: 16,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 32,
    unstable_getCurrentEventPriority: () => 16,
  };

  return {
    all,
    send,
    scroll,
    /** The same for those who ask a view itself, as a browser's element. */
    answers: {
      NativeDOMCxx: {
        measure,
        measureInWindow,
        measureLayout,
        getBoundingClientRect: boxOf,
        getChildNodes: () => [],
        getParentNode: () => null,
        isConnected: () => true,
        linkRootNode: () => null,
        setNativeProps: ignore,
      },
    },
  };
}

export type Renderer = ReturnType<typeof createRenderer>;
