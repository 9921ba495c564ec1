/*
 * Works out where each view stands in the window, by turning the tree of views into a tree of Yoga
 * nodes and reading the results back. The layout props of a view go through a table of setters,
 * while texts and fields get a function that estimates their size from the number of letters. Yoga
 * then calculates the whole tree once, and a walk from the top adds up the places, less what has
 * been scrolled. The nodes live only for one call and are freed at its end, so callers get plain
 * numbers by tag.
 */
import Yoga, {
  Align,
  type Config,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  MeasureMode,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout';

import { isField, isModal, isScroller, isSideways, isTextView, textOf, type View } from './view.ts';

/**
 * Serves both as the distance that a scroller has moved and as the window place from which a
 * view's children are counted.
 */
export interface Offset {
  x: number;
  y: number;
}

/**
 * `left` and `top` come from Yoga and know nothing of scrolling, whereas `x` and `y` have the
 * offsets of the scrollers around taken off.
 */
export interface Box extends Offset {
  /** Within the view around it. `x` and `y` are its place in the window. */
  left: number;
  top: number;
  width: number;
  height: number;
  /** The height that it takes with all its lines, if it is a text. */
  needed?: number;
}

type Length = number | `${number}%`;

/** React Native keeps the layout engine's old faults, and a browser has none of them. */
export type Rules = 'phone' | 'browser';

/**
 * Made once and shared by all layouts. Freeing a tree of nodes leaves them alone, so they can
 * serve the next call.
 */
const CONFIGS: Record<Rules, Config> = { phone: Yoga.Config.create(), browser: Yoga.Config.create() };
CONFIGS.phone.setErrata(Errata.All);
CONFIGS.browser.setErrata(Errata.None);

const ALIGN = {
  auto: Align.Auto,
  'flex-start': Align.FlexStart,
  center: Align.Center,
  'flex-end': Align.FlexEnd,
  stretch: Align.Stretch,
  baseline: Align.Baseline,
  'space-between': Align.SpaceBetween,
  'space-around': Align.SpaceAround,
  'space-evenly': Align.SpaceEvenly,
};
const JUSTIFY = {
  'flex-start': Justify.FlexStart,
  center: Justify.Center,
  'flex-end': Justify.FlexEnd,
  'space-between': Justify.SpaceBetween,
  'space-around': Justify.SpaceAround,
  'space-evenly': Justify.SpaceEvenly,
};
const DIRECTION = {
  row: FlexDirection.Row,
  column: FlexDirection.Column,
  'row-reverse': FlexDirection.RowReverse,
  'column-reverse': FlexDirection.ColumnReverse,
};
const WRAP = { wrap: Wrap.Wrap, nowrap: Wrap.NoWrap, 'wrap-reverse': Wrap.WrapReverse };
const POSITION = { absolute: PositionType.Absolute, relative: PositionType.Relative, static: PositionType.Static };
const DISPLAY = { none: Display.None, flex: Display.Flex, contents: Display.Contents };
const SIDES = [
  ['', Edge.All],
  ['Horizontal', Edge.Horizontal],
  ['Vertical', Edge.Vertical],
  ['Top', Edge.Top],
  ['Bottom', Edge.Bottom],
  ['Left', Edge.Left],
  ['Right', Edge.Right],
  ['Start', Edge.Start],
  ['End', Edge.End],
] as const;

/** Gives Yoga what a view says of its layout. */
type Setter = (node: Node, value: unknown) => void;

/**
 * Takes numbers and percentages such as "50%" or "-12.5%". Other strings, "auto" and "12px" among
 * them, are no lengths here.
 */
const isLength = (value: unknown): value is Length =>
  typeof value === 'number' || (typeof value === 'string' && /^-?[\d.]+%$/.test(value));
/**
 * These wrappers skip a value of the wrong kind without a word, so the node keeps Yoga's default
 * for it.
 */
const length =
  (set: (node: Node, length: Length) => void): Setter =>
  (node, value) =>
    isLength(value) && set(node, value);
const number =
  (set: (node: Node, number: number) => void): Setter =>
  (node, value) =>
    typeof value === 'number' && set(node, value);
/**
 * A word that the table lacks, or a missing value turned into "undefined", finds no choice and
 * leaves the node as it was.
 */
const among =
  <Choice>(choices: Record<string, Choice>, set: (node: Node, choice: Choice) => void): Setter =>
  (node, value) => {
    const choice = choices[String(value)];
    if (choice !== undefined) set(node, choice);
  };

/**
 * "16/9" gives 16 / 9, about 1.78. "1.5" has no second part, so the height is 1 and the ratio 1.5.
 * A word such as "auto" becomes NaN, which fails the setter's test for more than 0.
 */
function ratioOf(value: unknown): number {
  const [width = NaN, height = 1] = typeof value === 'string' ? value.split('/').map(Number) : [Number(value)];
  return width / height;
}

/**
 * Keyed by the prop's name; a prop without an entry has no say in the layout. The sides add their
 * own names: "Top" gives marginTop, paddingTop, borderTopWidth and top, while the empty side gives
 * margin, padding, borderWidth and inset.
 */
const SETTERS = new Map<string, Setter>([
  ['width', length((node, width) => node.setWidth(width))],
  ['height', length((node, height) => node.setHeight(height))],
  ['minWidth', length((node, width) => node.setMinWidth(width))],
  ['minHeight', length((node, height) => node.setMinHeight(height))],
  ['maxWidth', length((node, width) => node.setMaxWidth(width))],
  ['maxHeight', length((node, height) => node.setMaxHeight(height))],
  ['flex', number((node, flex) => node.setFlex(flex))],
  ['flexGrow', number((node, grow) => node.setFlexGrow(grow))],
  ['flexShrink', number((node, shrink) => node.setFlexShrink(shrink))],
  ['flexBasis', length((node, basis) => node.setFlexBasis(basis))],
  ['flexDirection', among(DIRECTION, (node, direction) => node.setFlexDirection(direction))],
  ['flexWrap', among(WRAP, (node, wrap) => node.setFlexWrap(wrap))],
  ['alignItems', among(ALIGN, (node, align) => node.setAlignItems(align))],
  ['alignSelf', among(ALIGN, (node, align) => node.setAlignSelf(align))],
  ['alignContent', among(ALIGN, (node, align) => node.setAlignContent(align))],
  ['justifyContent', among(JUSTIFY, (node, justify) => node.setJustifyContent(justify))],
  ['position', among(POSITION, (node, position) => node.setPositionType(position))],
  ['display', among(DISPLAY, (node, display) => node.setDisplay(display))],
  ['aspectRatio', (node, value) => ratioOf(value) > 0 && node.setAspectRatio(ratioOf(value))],
  ['gap', number((node, gap) => node.setGap(Gutter.All, gap))],
  ['rowGap', number((node, gap) => node.setGap(Gutter.Row, gap))],
  ['columnGap', number((node, gap) => node.setGap(Gutter.Column, gap))],
  ...SIDES.flatMap(([side, edge]): [string, Setter][] => [
    [
      `margin${side}`,
      (node, value) => (value === 'auto' ? node.setMarginAuto(edge) : isLength(value) && node.setMargin(edge, value)),
    ],
    [`padding${side}`, length((node, padding) => node.setPadding(edge, padding))],
    [`border${side}Width`, number((node, width) => node.setBorder(edge, width))],
    [side.toLowerCase() || 'inset', length((node, distance) => node.setPosition(edge, distance))],
  ]),
]);

/**
 * A nested text without a size of its own takes that of the text around it. The largest one counts
 * for the whole: a 14 point text with a 20 point word in it is measured at 20.
 */
const largestFont = ({ props, children }: View, inherited = 14): number => {
  const size = Number(props.fontSize ?? inherited);
  return Math.max(size, ...children.map((child) => largestFont(child, size)));
};

/** An average letter's width, of its font's size. */
const LETTER = 0.52;

/** The size of a text by the room for its lines. Letters are all as wide here, which is near enough to find what lacks room. */
function measurerOf(view: View): (room: number) => { width: number; height: number } {
  const { props } = view;
  // An empty field falls back to a space, so that it keeps the height of one line. An empty text
  // stays empty and gets no height below.
  const text = isField(view) ? props.text || props.placeholder || ' ' : textOf(view);
  const font = largestFont(view);
  const lineHeight = Number(props.lineHeight ?? font * 1.2);
  // Whole points: a fraction that comes back rounded would take a second line.
  const lengths = text.split('\n').map((line) => Math.ceil(line.length * font * LETTER));
  // Eleven letters at 14 points come to 11 * 14 * 0.52 = 80.08, rounded up to 81. In a room of 50
  // that makes two lines, so with the default line height of 16.8 the text is 50 wide and 33.6
  // high.
  return (room) => {
    // An empty line between two breaks still counts as one. A room of 0 is taken as 1 to avoid
    // dividing by zero, and an endless room gives one line for each piece of the text.
    const wrapped = lengths.reduce((sum, length) => sum + Math.max(1, Math.ceil(length / Math.max(room, 1))), 0);
    // Without `numberOfLines`, or with 0, there is no limit.
    const lines = Math.min(wrapped, Number(props.numberOfLines) || Infinity);
    return { width: Math.min(Math.max(...lengths), room), height: text ? lines * lineHeight : 0 };
  };
}

/**
 * Keeps each view beside its node, since the results can be read from the nodes only after the
 * whole tree has been calculated.
 */
interface Placed {
  view: View;
  node: Node;
  inner: Placed[];
  /** Of a text. */
  measure?: ReturnType<typeof measurerOf>;
}

const within = (node: Node, side: Edge) => node.getComputedPadding(side) + node.getComputedBorder(side);

/** The height that a text takes with all its lines, in the width that it has got. */
function neededHeight({ node, measure }: Placed): number | undefined {
  if (!measure) return undefined;
  // Half a point: places are rounded.
  const room = node.getComputedWidth() - within(node, Edge.Left) - within(node, Edge.Right) + 0.5;
  // Padding and border were taken off the width to get the room, and are put back on the height,
  // so that the result compares with the height of the box.
  return measure(room).height + within(node, Edge.Top) + within(node, Edge.Bottom);
}

function build(view: View, window: { width: number; height: number }, config: Config): Placed {
  const node = Yoga.Node.create(config);
  for (const [name, value] of Object.entries(view.props)) SETTERS.get(name)?.(node, value);
  if (isTextView(view) || isField(view)) {
    const measure = measurerOf(view);
    // Yoga asks with a mode for each side. Undefined means no limit, so the text is measured on
    // endless lines; Exactly means that the size is already settled and must be handed back as it
    // came.
    node.setMeasureFunc((room, widthMode, heightOfAll, heightMode) => {
      const { width, height } = measure(widthMode === MeasureMode.Undefined ? Infinity : room);
      return {
        width: widthMode === MeasureMode.Exactly ? room : width,
        height: heightMode === MeasureMode.Exactly ? heightOfAll : height,
      };
    });
    // Ends here because Yoga allows no children on a node that measures itself. Nested texts are
    // part of the measured text and get no box of their own.
    return { view, node, inner: [], measure };
  }
  // What a drawing holds is placed by its own numbers.
  if (view.name.startsWith('RNSVG')) return { view, node, inner: [] };
  if (isScroller(view)) {
    node.setOverflow(Overflow.Scroll);
    // A `flexDirection` from the view's own props has already been set above and must not be
    // overwritten.
    if (isSideways(view) && !view.props.flexDirection) node.setFlexDirection(FlexDirection.Row);
  }
  // Comes after the props, so the window's size wins over any width or height of the modal's own.
  // Being absolute, it takes no room from its siblings.
  if (isModal(view)) {
    node.setPositionType(PositionType.Absolute);
    node.setWidth(window.width);
    node.setHeight(window.height);
  }
  const inner = view.children.map((child) => build(child, window, config));
  inner.forEach((child, index) => node.insertChild(child.node, index));
  return { view, node, inner };
}

/** Where each view stands, by its tag. */
export function layOut(
  views: readonly View[],
  window: { width: number; height: number },
  offsets: ReadonlyMap<number, Offset>,
  rules: Rules,
): Map<number, Box> {
  const boxes = new Map<number, Box>();
  const config = CONFIGS[rules];
  const root = Yoga.Node.create(config);
  const placed = views.map((view) => build(view, window, config));
  placed.forEach(({ node }, index) => root.insertChild(node, index));
  // Has to come before `note`, which reads the computed places.
  root.calculateLayout(window.width, window.height);

  function note(it: Placed, around: Offset): void {
    const { view, node, inner } = it;
    const { left, top, width, height } = node.getComputedLayout();
    // A modal has a window of its own.
    const [x, y] = isModal(view) ? [0, 0] : [around.x + left, around.y + top];
    const needed = rules === 'phone' ? neededHeight(it) : undefined;
    boxes.set(view.tag, { left, top, width, height, x, y, needed });
    // With a scroller at y 100 that has moved by 300, a child whose top is 350 lands at 100 - 300
    // + 350 = 150. The offset shifts only what is inside, not the scroller itself.
    const offset = offsets.get(view.tag) ?? { x: 0, y: 0 };
    for (const child of inner) note(child, { x: x - offset.x, y: y - offset.y });
  }
  for (const child of placed) note(child, { x: 0, y: 0 });
  // Yoga's nodes lie outside the reach of JavaScript's garbage collector. Nothing may read a node
  // after this; the boxes hold only numbers.
  root.freeRecursive();
  return boxes;
}
