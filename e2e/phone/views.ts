/*
 * Plays the native half of React Native's Fabric renderer for an app that runs in a script. The
 * app builds views through the `nativeFabricUIManager` global and hands over a finished tree with
 * `completeRoot`. That drops the kept boxes and index, which are worked out again when somebody
 * asks. On a later turn of the clock the views with `onLayout` hear of their places, and then
 * `onPlaced` is called. Events travel back through the handler that the app registered, and
 * commands go out through `onCommand`.
 */
import type { Clock } from './clock.ts';
import { type Box, layOut, type Offset, type Rules } from './layout.ts';
import type { Script } from './script.ts';
import { isScroller, type Placed, type View, walk } from './view.ts';

const NOWHERE: Box = { left: 0, top: 0, width: 0, height: 0, x: 0, y: 0 };

type Tell = (handle: unknown, event: string, body: unknown) => void;

/** The phone's side of the renderer: it keeps the tree, places it, and tells the app what happens to its views. */
export class Views {
  readonly #clock: Clock;
  readonly #script: Script;
  readonly #window: { width: number; height: number };
  #top: readonly View[] = [];
  /**
   * Kept for each set of rules until the tree or a scroll offset changes. Whoever changes either
   * must clear this, or `boxOf` answers with old places.
   */
  readonly #boxes = new Map<Rules, Map<number, Box>>();
  /**
   * Depends on the tree alone, so scrolling leaves it as it is, while a new tree sets it back to
   * null.
   */
  #index: Map<number, Placed> | null = null;
  #isAnnouncing = false;
  readonly #announced = new Map<number, string>();
  readonly #offsets = new Map<number, Offset>();
  #tell: Tell = () => undefined;
  /** What a view is asked to do by its name, such as "focus". */
  onCommand: (view: View, command: string, words: unknown[]) => void = () => undefined;
  /** When the tree has changed and stands in its place. */
  onPlaced: () => void = () => undefined;

  constructor(script: Script, clock: Clock, window: { width: number; height: number }) {
    this.#script = script;
    this.#clock = clock;
    this.#window = window;
    Object.assign(script.globals, { nativeFabricUIManager: this.#uiManager() });
  }

  /** What the customer can see, if they scroll. */
  visible = (isVisible: (view: View, parent?: View) => boolean): View[] =>
    this.#top.flatMap((view) => walk(view, isVisible).map(([it]) => it));

  all = (): Iterable<Placed> => this.#byTag().values();
  find = (tag: number): View | undefined => this.#byTag().get(tag)?.[0];
  aroundOf = (tag: number): readonly View[] => this.#byTag().get(tag)?.[1] ?? [];
  parentOf = (tag: number): View | undefined => this.aroundOf(tag).at(-1);

  /** In the numbers of a document: where the other view stands, seen from this one. */
  relationOf(tag: number, other: number): number {
    // Bits that are joined with "or": for a view around this one the answer is 8 | 2 = 10, for a
    // view inside it 16 | 4 = 20.
    const [before, after, contains, isContained] = [2, 4, 8, 16];
    if (tag === other) return 0;
    if (this.aroundOf(tag).some((view) => view.tag === other)) return contains | before;
    if (this.aroundOf(other).some((view) => view.tag === tag)) return isContained | after;
    // A Map keeps the order of insertion and `walk` goes from the outside in, so the place among
    // the keys is the order in the document.
    const order = [...this.#byTag().keys()];
    return order.indexOf(other) < order.indexOf(tag) ? before : after;
  }

  #byTag(): Map<number, Placed> {
    this.#index ??= new Map(this.#top.flatMap((view) => walk(view)).map((placed) => [placed[0].tag, placed]));
    return this.#index;
  }

  boxOf({ tag }: View, rules: Rules = 'phone'): Box {
    const boxes = this.#boxes.get(rules) ?? layOut(this.#top, this.#window, this.#offsets, rules);
    this.#boxes.set(rules, boxes);
    // A view that has no box, such as one that has left the tree, counts as an empty box in the
    // corner instead of failing.
    return boxes.get(tag) ?? NOWHERE;
  }

  tell(view: View, event: string, body: object = {}): void {
    this.#script.try(() => this.#tell(view.handle, event, this.#script.give({ target: view.tag, ...body })));
  }

  scroll(view: View, to: Partial<Offset>): void {
    const { width, height } = this.boxOf(view);
    const content = this.#contentOf(view);
    const before = this.#offsets.get(view.tag) ?? { x: 0, y: 0 };
    // With content 1000 high in a frame of 600 the room is 400, so 450 becomes 400 and -20 becomes
    // 0. Content smaller than its frame gives negative room, which ends as 0.
    const within = (value: number, room: number) => Math.max(0, Math.min(value, room));
    const offset = {
      x: within(to.x ?? before.x, content.width - width),
      y: within(to.y ?? before.y, content.height - height),
    };
    this.#offsets.set(view.tag, offset);
    // Must come before the events, as a listener may measure views at once and should get the
    // places after the scroll.
    this.#boxes.clear();
    const body = {
      contentOffset: offset,
      contentSize: content,
      layoutMeasurement: { width, height },
      contentInset: { top: 0, left: 0, bottom: 0, right: 0 },
      zoomScale: 1,
    };
    for (const event of ['topScrollBeginDrag', 'topScroll', 'topScrollEndDrag', 'topMomentumScrollEnd'])
      this.tell(view, event, body);
  }

  /** Scrolls all that is around a view, until it is in the window. */
  reveal(view: View): void {
    for (const scroller of this.aroundOf(view.tag).filter(isScroller)) {
      // Read anew in each round: the scrollers come from the outermost on, and scrolling one may
      // have moved those inside it.
      const [box, frame] = [this.boxOf(view), this.boxOf(scroller)];
      const offset = this.#offsets.get(scroller.tag) ?? { x: 0, y: 0 };
      const hides = (place: number, length: number, start: number, room: number) =>
        place < start || place + length > start + room;
      const isHidden = hides(box.x, box.width, frame.x, frame.width) || hides(box.y, box.height, frame.y, frame.height);
      // The offset that centres the view. A box at 900, 50 high, in a frame at 100, 600 high, with
      // offset 0 gives 900 - 100 - 275 = 525, which leaves 275 on both sides. `scroll` clamps it
      // near the ends.
      const middle = {
        x: offset.x + box.x - frame.x - (frame.width - box.width) / 2,
        y: offset.y + box.y - frame.y - (frame.height - box.height) / 2,
      };
      if (isHidden) this.scroll(scroller, middle);
    }
  }

  /** How far a list can still be scrolled down. */
  roomBelow(view: View): number {
    const offset = this.#offsets.get(view.tag)?.y ?? 0;
    return Math.max(0, this.#contentOf(view).height - this.boxOf(view).height - offset);
  }

  #contentOf(view: View): { width: number; height: number } {
    // Only direct children count, by their furthest right and bottom edges; without children the
    // size is 0 by 0.
    const boxes = view.children.map((child) => this.boxOf(child));
    return {
      width: Math.max(0, ...boxes.map(({ left, width }) => left + width)),
      height: Math.max(0, ...boxes.map(({ top, height }) => top + height)),
    };
  }

  #show(views: readonly View[]): void {
    this.#top = views;
    this.#boxes.clear();
    this.#index = null;
    // Several trees may arrive before the clock gets to the callback. They share one announcement,
    // which speaks of the newest tree.
    if (this.#isAnnouncing) return;
    this.#isAnnouncing = true;
    this.#clock.set(() => {
      // Lowered before anybody is told, so that a tree drawn in answer to `onLayout` gets an
      // announcement of its own.
      this.#isAnnouncing = false;
      this.#announceLayout();
      this.onPlaced();
    });
  }

  #announceLayout(): void {
    for (const [view] of this.all()) {
      if (!view.props.onLayout) continue;
      const { left, top, width, height } = this.boxOf(view);
      // Rounded to tenths, so a shift from 10.01 to 10.04 stays untold. Telling the same place
      // again could keep an app that redraws on `onLayout` going round forever.
      const place = [left, top, width, height].map((length) => length.toFixed(1)).join();
      if (this.#announced.get(view.tag) === place) continue;
      this.#announced.set(view.tag, place);
      this.tell(view, 'topLayout', { layout: { x: left, y: top, width, height } });
    }
  }

  /** For those who ask where a view stands. */
  readonly measures = {
    // The box is read when the clock calls, not when the app asks, so a tree completed in between
    // is already counted.
    measure: (view: View, hear: (...lengths: number[]) => void) =>
      this.#soon(() => {
        const { left, top, width, height, x, y } = this.boxOf(view);
        hear(left, top, width, height, x, y);
      }),
    measureInWindow: (view: View, hear: (...lengths: number[]) => void) =>
      this.#soon(() => {
        const { x, y, width, height } = this.boxOf(view);
        hear(x, y, width, height);
      }),
    measureLayout: (view: View, from: View, _fail: unknown, hear: (...lengths: number[]) => void) =>
      this.#soon(() => {
        const [box, origin] = [this.boxOf(view), this.boxOf(from)];
        hear(box.x - origin.x, box.y - origin.y, box.width, box.height);
      }),
    // Answers at once, unlike the three above, because the caller takes the result as a return
    // value.
    getBoundingClientRect: (view: View) => {
      const { x, y, width, height } = this.boxOf(view);
      return this.#script.give([x, y, width, height]);
    },
    // Writes on the view itself, so later clones carry these props along. It doesn't clear the
    // kept boxes.
    setNativeProps: (view: View, props: View['props']) => void Object.assign(view.props, props),
  };

  #soon(act: () => void): void {
    this.#clock.set(() => this.#script.try(act));
  }

  #uiManager() {
    // The copy keeps tag, name and handle, and new props go over the old ones. Its list of
    // children must be a new array, because `appendChild` pushes into it and would otherwise
    // change the tree that is on show.
    const change = (view: View, { props = {}, children = view.children }: Partial<View>): View => ({
      ...view,
      props: { ...view.props, ...props },
      children: [...children],
    });
    return {
      createNode: (tag: number, name: string, _root: number, props: View['props'], handle: unknown): View => ({
        tag,
        name,
        props: { ...props },
        handle,
        children: [],
      }),
      cloneNode: (view: View) => change(view, {}),
      cloneNodeWithNewChildren: (view: View, children: View[] = []) => change(view, { children }),
      cloneNodeWithNewProps: (view: View, props: View['props']) => change(view, { props }),
      // The last argument is the props. When it comes alone, the clone starts without children,
      // and the app appends them afterwards.
      cloneNodeWithNewChildrenAndProps: (view: View, ...rest: [View['props']] | [View[], View['props']]) =>
        rest.length === 2
          ? change(view, { children: rest[0], props: rest[1] })
          : change(view, { children: [], props: rest[0] }),
      appendChild: (view: View, child: View) => (view.children as View[]).push(child),
      createChildSet: (): View[] => [],
      appendChildToSet: (set: View[], view: View) => void set.push(view),
      completeRoot: (_root: number, views: View[]) => this.#show([...views]),
      registerEventHandler: (tell: Tell) => (this.#tell = tell),
      dispatchCommand: (view: View, command: string, words: unknown[]) =>
        this.#soon(() => this.onCommand(view, command, [...words])),
      ...this.measures,
      findShadowNodeByTag_DEPRECATED: (tag: number) => this.find(tag) ?? null,
      setIsJSResponder: () => undefined,
      sendAccessibilityEvent: () => undefined,
      configureNextLayoutAnimation: () => undefined,
      unstable_getCurrentEventPriority: () => 16,
      unstable_DefaultEventPriority: 16,
      unstable_DiscreteEventPriority: 1,
      unstable_ContinuousEventPriority: 4,
      unstable_IdleEventPriority: 268_435_456,
    };
  }
}
