interface Props {
  text?: string;
  placeholder?: string;
  testID?: string;
  accessibilityLabel?: string;
  fontFamily?: string;
  fontWeight?: string;
  fontStyle?: string;
  [name: string]: unknown;
}

/** What the app has asked to be drawn. Changes make copies: a view keeps its tag. */
export interface View {
  tag: number;
  name: string;
  props: Props;
  children: readonly View[];
  /** By which the app knows it. */
  handle: unknown;
}

export const isTextView = ({ name }: View): boolean => /^RCT(Text|VirtualText|SelectableText)$/.test(name);
export const isField = ({ name }: View): boolean => /TextInput/.test(name);
export const isModal = ({ name }: View): boolean => name === 'ModalHostView' || name === 'RCTModalHostView';
export const isScreen = ({ name }: View): boolean => name === 'RNSScreen';
export const isScroller = ({ name }: View): boolean => name.endsWith('ScrollView');
export const isSideways = ({ name, props }: View): boolean =>
  name === 'AndroidHorizontalScrollView' || (name.endsWith('ScrollView') && props.horizontal === true);

export const textOf = (view: View): string =>
  view.name === 'RCTRawText' ? (view.props.text ?? '') : view.children.map(textOf).join('');

/** A view, and those around it from the outermost on. */
export type Placed = readonly [view: View, around: readonly View[]];

/** A view with all that it holds, but for what `enters` keeps out. */
export function walk(view: View, enters: (view: View, parent?: View) => boolean = () => true): Placed[] {
  const found: Placed[] = [];
  function visit(it: View, around: readonly View[]): void {
    if (!enters(it, around.at(-1))) return;
    found.push([it, around]);
    if (it.children.length === 0) return;
    const aroundInner = [...around, it];
    for (const child of it.children) visit(child, aroundInner);
  }
  visit(view, []);
  return found;
}
