import { fits, PROPS, STYLES } from '../../testing/viewKinds.ts';
import type { Controls } from './controls.ts';
import type { Device } from './modules/types.ts';
import {
  isField,
  isModal,
  isScreen,
  isScroller,
  isSideways,
  isTextView,
  type Placed,
  textOf,
  type View,
} from './view.ts';
import type { Views } from './views.ts';

export interface Scene {
  device: Pick<Device, 'platform' | 'window'>;
  views: Pick<Views, 'all' | 'aroundOf' | 'boxOf' | 'roomBelow'>;
  controls: Pick<Controls, 'shown' | 'focused' | 'keyboardTop'>;
  /** The names of those that are loaded. */
  fonts: ReadonlySet<string>;
}

/** What is wrong with it, if anything. */
type Rule = (view: View, around: readonly View[], scene: Scene) => string | false | undefined;

const placeOf = ([view, around]: Placed) =>
  [...around, view]
    .slice(-6)
    .map(({ name, props }) => (props.testID ? `${name}#${props.testID}` : name))
    .join(' > ');

const strayText: Rule = (view, around) => {
  const parent = around.at(-1);
  return (
    view.name === 'RCTRawText' &&
    parent &&
    !isTextView(parent) &&
    !isField(parent) &&
    `"${textOf(view)}" stands outside a text`
  );
};

const misfitProps: Rule = ({ name, props }) => {
  // These have kinds of their own.
  if (/^RNS(VG|ScreenStackHeaderConfig)/.test(name)) return undefined;
  const misfits = Object.entries(props).filter(
    // Native code gets colours as numbers. A text is one that couldn't be read.
    ([key, value]) =>
      !fits(STYLES, key, value) || !fits(PROPS, key, value) || (/color$/i.test(key) && typeof value === 'string'),
  );
  return (
    misfits.length > 0 &&
    `${name} can't take ${misfits.map(([key, value]) => `${key}: ${typeof value === 'number' ? value : JSON.stringify(value)}`).join(', ')}`
  );
};

/** `View` translates them all for native code, `Text` and `Image` some, and other components hand them on as they are. */
const unheardAria: Rule = ({ name, props }) => {
  // A drawing isn't read out, and what lies below the screen in front neither.
  if (/^RNS(VG|Screen|ModalScreen)/.test(name)) return undefined;
  const unheard = Object.keys(props).filter((key) => key.startsWith('aria-'));
  return unheard.length > 0 && `${name} ignores ${unheard.join(', ')}`;
};

const withoutFont: Rule = (view, around, { fonts }) => {
  if (!isTextView(view) && !isField(view)) return undefined;
  const words = isField(view)
    ? view.props.text || view.props.placeholder || ''
    : textOf({ ...view, children: view.children.filter(({ name }) => name === 'RCTRawText') });
  if (!words.trim()) return undefined;
  // A text takes from the text around it what it isn't told itself.
  const told = (key: 'fontFamily' | 'fontWeight' | 'fontStyle') =>
    [...around.filter(isTextView), view].findLast(({ props }) => props[key])?.props[key];
  const [font, weight = '400', slant = 'normal'] = [told('fontFamily'), told('fontWeight'), told('fontStyle')];
  const text = `"${words.slice(0, 40)}"`;
  if (!font) return `${text} has the phone's own font`;
  if (!fonts.has(font)) return `${text} has the font ${font}, which isn't loaded`;
  // Each face is a font of its own here, from which the phone makes no other. It draws 500 with the face as it is.
  const isPlain = ['normal', '400', '500'].includes(weight) && slant === 'normal';
  return !isPlain && `${text} has the weight ${weight} and the style ${slant}, which ${font} lacks`;
};

const sizelessPicture: Rule = (view, _around, { views }) => {
  if (!view.name.includes('ExpoImage')) return undefined;
  const { width, height } = views.boxOf(view);
  return (width < 1 || height < 1) && `A picture is ${width} by ${height}`;
};

const coveredField: Rule = (view, around, { device, views, controls }) => {
  if (controls.focused()?.tag !== view.tag) return undefined;
  // It moves its content by itself, on the phone's other thread.
  if (around.some(({ name }) => name === 'KeyboardControllerView')) return undefined;
  const scroller = around.findLast(isScroller);
  if (device.platform === 'ios' && scroller?.props.automaticallyAdjustKeyboardInsets) return undefined;
  const { y, height } = views.boxOf(view);
  const hidden = Math.round(y + height - (scroller ? views.roomBelow(scroller) : 0) - controls.keyboardTop());
  return hidden > 0 && `The keyboard covers ${hidden} of ${height} points, and no scrolling helps`;
};

/**
 * Where nobody has set a height, a browser takes that of the content, and a phone now and then none, or the whole page's.
 * Then what follows hangs out of the page.
 */
const outOfReach: Rule = (view, around, { device, views }) => {
  if (view.props.onClick !== true) return undefined;
  const { y, height } = views.boxOf(view);
  let end = y + height;
  let hidden = 0;
  // A modal has a window of its own.
  for (const scroller of around
    .slice(around.findLastIndex(isModal) + 1)
    .filter(isScroller)
    .toReversed()) {
    const frame = views.boxOf(scroller);
    const edge = frame.y + frame.height;
    hidden = Math.max(hidden, end - edge - views.roomBelow(scroller));
    end = Math.min(end, edge);
  }
  hidden = Math.round(Math.max(hidden, end - device.window.height));
  return hidden > height / 2 && `A control lies ${hidden} points lower than anybody can scroll`;
};

/**
 * A phone may measure a card as wider than it becomes. Its text then has more lines than the card has room for, and a
 * row that scrolls sideways cuts off the button below.
 */
const spilt: Rule = (view, around, { views }) => {
  const isText = view.name === 'RCTText';
  const holder = isText ? around.at(-1) : around.findLast(isScroller);
  const isHeld = isText || (view.props.onClick === true && holder && isSideways(holder));
  if (!holder || !isHeld || view.props.position === 'absolute') return undefined;
  const [box, room] = [views.boxOf(view), views.boxOf(holder)];
  const below = Math.round(box.y + box.height - room.y - room.height);
  // What is folded away has no height at all.
  return room.height > 0 && below > 2 && `"${textOf(view).slice(0, 40)}" ends ${below} points below what holds it`;
};

/** A phone gives a list that nobody has given a height none, and then it shows nothing. */
const flatScroller: Rule = (view, _around, { views }) =>
  isScroller(view) &&
  views.boxOf(view).height < 1 &&
  view.children.some((child) => views.boxOf(child).height >= 1) &&
  'A scroller without any height hides what it holds';

/** A phone cuts off the lines for which a text has no room. */
const cutText: Rule = (view, _around, { views }) => {
  const { height, needed = 0 } = views.boxOf(view);
  return (
    view.name === 'RCTText' &&
    needed - height > 2 &&
    `"${textOf(view).slice(0, 40)}" is ${Math.round(height)} points high, and its lines take ${Math.round(needed)}`
  );
};

/** iOS drops a modal that opens beside another one. */
const secondModal: Rule = (view, around, { device, controls }) => {
  if (device.platform === 'android' || !isModal(view)) return undefined;
  const modals = controls.shown().filter(isModal);
  const before = modals.slice(
    0,
    modals.findIndex(({ tag }) => tag === view.tag),
  );
  return before.some((other) => !around.includes(other)) && 'A modal opens beside another one';
};

/** For all that is drawn, screens below others too. */
const RULES = [strayText, misfitProps, unheardAria, withoutFont];
/** For what the customer has before them. */
const RULES_FOR_SHOWN = [sizelessPicture, coveredField, outOfReach, spilt, flatScroller, cutText, secondModal];

/** What looks right in a browser can stand off its middle on a phone, or lack room. */
function findBent({ views, controls }: Scene): View | undefined {
  const isBent = (view: View) => {
    const [here, there] = [views.boxOf(view), views.boxOf(view, 'browser')];
    return (
      !isModal(view) &&
      (['left', 'top', 'width', 'height'] as const).some((side) => Math.abs(here[side] - there[side]) > 24)
    );
  };
  // What is around it or follows it is moved along.
  return controls.shown().find((view) => isBent(view) && !view.children.some(isBent));
}

const WAY_OUT = /\b(back|close|cancel|skip|not now|later|home)\b/i;

/** iOS has no back key: without a swipe, which a modal catches, or something to press the customer is caught. */
function isTrap({ device, views, controls }: Scene): boolean {
  if (device.platform === 'android') return false;
  const shown = controls.shown();
  // Without a screen the app has yet to start.
  if (!shown.some(isScreen)) return false;
  const canSwipe =
    !shown.some(isModal) &&
    shown.some(
      (view) =>
        isScreen(view) &&
        view.props.gestureEnabled !== false &&
        (views.aroundOf(view.tag).at(-1)?.children.length ?? 0) > 1,
    );
  const leadsOut = ({ props }: View) => props.onClick === true && WAY_OUT.test(String(props.accessibilityLabel));
  return !canSwipe && !shown.some(leadsOut);
}

/** What a phone minds, and a browser doesn't. */
export function complaintsAbout(scene: Scene): string[] {
  const shown = new Set(scene.controls.shown().map(({ tag }) => tag));
  const complaints = [...scene.views.all()].flatMap(([view, around]) =>
    [...RULES, ...(shown.has(view.tag) ? RULES_FOR_SHOWN : [])].flatMap((rule) => {
      const fault = rule(view, around, scene);
      return fault ? `${fault}: ${placeOf([view, around])}` : [];
    }),
  );
  const bent = findBent(scene);
  if (bent) complaints.push(`A browser would place this otherwise: ${placeOf([bent, scene.views.aroundOf(bent.tag)])}`);
  if (isTrap(scene)) complaints.push('Nothing leads back from here');
  return complaints;
}
