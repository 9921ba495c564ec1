import type { Clock } from './clock.ts';
import type { Device } from './modules/types.ts';
import type { Script } from './script.ts';
import { isModal, isScreen, type View } from './view.ts';
import type { Views } from './views.ts';

/** Milliseconds for which the platform fades or slides. */
const MOTION = 350;
const KEYBOARD_HEIGHT = 300;

interface Parts {
  device: Device;
  clock: Clock;
  script: Script;
  views: Views;
}

/** Of a stack's screens the last one covers the others, and tabs say which of them is open. */
function isVisible(view: View, parent?: View): boolean {
  const { display, visible, activityState } = view.props;
  if (display === 'none' || activityState === 0 || (isModal(view) && visible === false)) return false;
  return parent?.name !== 'RNSScreenStack' || parent.children.at(-1) === view;
}

/** What native views do by themselves: modals and screens that come and go, fields that take the focus, the keyboard. */
export function createControls({ device: { platform, window }, clock, script, views }: Parts) {
  /** The modals and screens that are open. */
  let standing = new Map<number, View>();
  let focused: View | null = null;
  const changes = new Map<number, number>();

  const shown = (): View[] => views.visible(isVisible);

  const announce = (view: View, word: 'Appear' | 'Disappear') => {
    if (isModal(view)) {
      // Android says nothing of a modal that goes.
      const event = word === 'Appear' ? 'topShow' : platform === 'ios' && 'topDismiss';
      if (event) clock.set(() => views.tell(view, event), MOTION);
      return;
    }
    clock.set(() => views.tell(view, `topWill${word}`));
    clock.set(() => views.tell(view, `top${word}`), MOTION);
  };

  function moveKeyboard(word: 'Show' | 'Hide'): void {
    const height = word === 'Show' ? KEYBOARD_HEIGHT : 0;
    const place = { screenX: 0, screenY: window.height - height, width: window.width, height };
    const body = { startCoordinates: place, endCoordinates: place, duration: MOTION, easing: 'keyboard' };
    if (platform === 'ios') for (const event of ['ChangeFrame', word]) script.emit(`keyboardWill${event}`, body);
    clock.set(() => script.emit(`keyboardDid${word}`, body), MOTION);
  }

  function blur(): void {
    if (!focused) return;
    views.tell(focused, 'topEndEditing', { text: focused.props.text });
    views.tell(focused, 'topBlur');
    focused = null;
    moveKeyboard('Hide');
  }

  function focus(view: View): void {
    if (focused?.tag === view.tag) return;
    if (focused) views.tell(focused, 'topBlur');
    else moveKeyboard('Show');
    focused = view;
    views.tell(view, 'topFocus');
  }

  views.onPlaced = () => {
    const screens = shown().filter((view) => isModal(view) || isScreen(view));
    const before = standing;
    standing = new Map(screens.map((view) => [view.tag, view]));
    for (const [tag, view] of standing) if (!before.has(tag)) announce(view, 'Appear');
    for (const [tag, view] of before) if (!standing.has(tag)) announce(view, 'Disappear');
    if (focused && !views.find(focused.tag)) blur();
  };
  views.onCommand = (view, command, words) => {
    const [x, y] = words as number[];
    if (command === 'focus') focus(view);
    else if (command === 'blur' && focused?.tag === view.tag) blur();
    else if (command === 'scrollTo') views.scroll(view, { x, y });
    else if (command === 'scrollToEnd') views.scroll(view, { x: Infinity, y: Infinity });
  };

  return {
    /** What the customer sees, or would by scrolling, in the order in which it is drawn. */
    shown,
    focus,
    type(view: View, text: string): void {
      focus(view);
      const eventCount = (changes.get(view.tag) ?? 0) + 1;
      changes.set(view.tag, eventCount);
      views.tell(view, 'topChange', { text, eventCount, selection: { start: text.length, end: text.length } });
    },
    /** The field that is written in. */
    focused: () => focused,
    /** Where the keyboard begins, or the window ends. */
    keyboardTop: () => window.height - (focused ? KEYBOARD_HEIGHT : 0),
  };
}

export type Controls = ReturnType<typeof createControls>;
