import { fits, PROPS, STYLES } from '../../testing/viewKinds.ts';
import type { Platform } from './modules/types.ts';
import { isField, isModal, isScroller, isTextView, textOf, type View, type Views } from './views.ts';

export interface Scene {
  platform: Platform;
  views: Views;
  /** What the customer sees, or would by scrolling. */
  shown: ReadonlySet<number>;
  fonts: ReadonlySet<string>;
}

const placeOf = (view: View, around: readonly View[]) =>
  [...around, view]
    .slice(-6)
    .map(({ name, props }) => (props.testID ? `${name}#${String(props.testID)}` : name))
    .join(' > ');

function checkProps(view: View, complain: (what: string) => void): void {
  // They have kinds of their own.
  if (/^RNS(VG|ScreenStackHeaderConfig)/.test(view.name)) return;
  for (const [name, value] of Object.entries(view.props)) {
    const isColourName = /colou?r$/i.test(name) && typeof value === 'string';
    if (isColourName || !fits(STYLES, name, value) || !fits(PROPS, name, value))
      complain(`${view.name} can't take ${name} = ${typeof value === 'number' ? value : JSON.stringify(value)}`);
  }
}

/** Text takes what it isn't told itself from the text around it. */
function checkFont(view: View, around: readonly View[], fonts: ReadonlySet<string>, complain: (what: string) => void) {
  const words = isField(view)
    ? String(view.props.text || view.props.placeholder || '')
    : view.children
        .filter(({ name }) => name === 'RCTRawText')
        .map(textOf)
        .join('');
  if (!words.trim()) return;
  const told = Object.assign(
    {},
    ...[...around.filter(isTextView), view].map(({ props }) => drop(props)),
  ) as View['props'];
  const { fontFamily: font, fontWeight: weight = '400', fontStyle } = told;
  const text = `"${words.slice(0, 40)}"`;
  if (typeof font !== 'string') return complain(`${text} is in the phone's own font`);
  if (!fonts.has(font)) complain(`${text} is in "${font}", which isn't loaded`);
  if (!['normal', '400'].includes(String(weight)))
    complain(`${text} wants the weight ${String(weight)}, and "${font}" has one alone`);
  if (fontStyle === 'italic') complain(`${text} wants to be italic, and "${font}" isn't`);
}

const drop = (props: View['props']) => Object.fromEntries(Object.entries(props).filter(([, value]) => value != null));

/** What a phone minds, and a browser doesn't. */
export function complaintsAbout({ platform, views, shown, fonts }: Scene): string[] {
  const complaints: string[] = [];
  const modals: [View, readonly View[]][] = [];
  for (const [view, around] of views.all()) {
    const complain = (what: string) => void complaints.push(`${what}: ${placeOf(view, around)}`);
    const parent = around.at(-1);
    if (view.name === 'RCTRawText' && parent && !isTextView(parent) && !isField(parent))
      complain(`"${textOf(view)}" stands outside a text`);
    checkProps(view, complain);
    if (isTextView(view) || isField(view)) checkFont(view, around, fonts, complain);
    if (!shown.has(view.tag)) continue;
    if (isModal(view)) modals.push([view, around]);
    if (view.name.includes('ExpoImage')) {
      const { width, height } = views.boxOf(view);
      if (width < 1 || height < 1) complain(`A picture is ${width} by ${height}`);
    }
  }
  if (platform === 'ios') {
    for (const [index, [modal, around]] of modals.entries()) {
      const [before] = modals[index - 1] ?? [];
      if (before && !around.includes(before))
        complaints.push(`A modal opens beside another one: ${placeOf(modal, around)}`);
    }
  }
  return complaints;
}

const WAY_OUT = /\b(back|close|cancel|skip|not now|later|home)\b/i;

/** iOS has no back key: without a swipe or something to press the customer is caught. */
export function isTrap({ platform, views, shown }: Scene): boolean {
  if (platform === 'android') return false;
  const seen = [...views.all()].filter(([{ tag }]) => shown.has(tag));
  const canSwipe = seen.some(
    ([{ name, props }, around]) =>
      name === 'RNSScreen' && props.gestureEnabled !== false && (around.at(-1)?.children.length ?? 0) > 1,
  );
  const isWayOut = ({ props }: View) =>
    props.onClick === true && (WAY_OUT.test(String(props.accessibilityLabel)) || props.accessibilityRole === 'tab');
  return !canSwipe && !seen.some(([view]) => isWayOut(view));
}

/** What is wrong when the keyboard hides this field, and no scrolling brings it out. */
export function coverOf(field: View, { views, platform }: Pick<Scene, 'views' | 'platform'>, keyboardTop: number) {
  const around = views.aroundOf(field.tag);
  // It moves its content by itself, on the phone's other thread.
  if (around.some(({ name }) => name === 'KeyboardControllerView')) return null;
  const { y, height } = views.boxOf(field);
  const scroller = around.findLast(isScroller);
  if (platform === 'ios' && scroller?.props.automaticallyAdjustKeyboardInsets) return null;
  const hidden = Math.round(y + height - (scroller ? views.roomBelow(scroller) : 0) - keyboardTop);
  return hidden > 0 ? `The keyboard covers ${hidden} of ${height} points: ${placeOf(field, around)}` : null;
}
