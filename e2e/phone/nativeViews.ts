/*
 * Plays what native views do without the app's script. When the views report a placement, the
 * modals and screens now visible are compared with those that stood before, and the clock gets the
 * events for the difference. One variable holds the focused field and the keyboard follows it: up
 * when a field takes the focus while none had it, down when the focus is given up or its field is
 * gone. Commands from the app and calls from outside go through the same functions, so both keep
 * to this rule.
 */
import type { Clock } from './clock.ts';
import type { Platform } from './modules/types.ts';
import { isModal, type View, type Views } from './views.ts';

/** How long the platform fades or slides. */
const MOTION = 350;
/**
 * Both the keyboard's events and keyboardTop go by it, so that what the app hears fits what counts
 * as covered: a window 844 high is free down to 544.
 */
const KEYBOARD_HEIGHT = 300;

interface Options {
  platform: Platform;
  window: { width: number; height: number };
  views: Views;
  clock: Clock;
  emit: (event: string, body?: unknown) => void;
}

/** Of a stack's screens the last one covers the others, and tabs say which of them is open. */
function isVisible(view: View, parent?: View): boolean {
  const { display, visible, activityState } = view.props;
  // A modal that has no "visible" at all counts as shown: only an explicit false hides it.
  if (display === 'none' || activityState === 0 || (isModal(view) && visible === false)) return false;
  return parent?.name !== 'RNSScreenStack' || parent.children.at(-1) === view;
}

/** What native views do by themselves: modals and screens that come and go, fields that take the focus, the keyboard. */
export function createNativeViews({ platform, window, views, clock, emit }: Options) {
  /** The modals and screens that stand, with the events for their coming and going. */
  let standing = new Map<number, View>();
  let focused: View | null = null;
  // How often each field was typed in, by tag. The count outlives a loss of focus.
  const typed = new Map<number, number>();

  const eventsOf = (view: View): [coming: string[], gone: string[]] =>
    isModal(view)
      ? [['topShow'], platform === 'ios' ? ['topDismiss'] : []]
      : [
          ['topWillAppear', 'topAppear'],
          ['topWillDisappear', 'topDisappear'],
        ];

  function noteChanges(): void {
    const now = new Map(
      shown()
        .filter((view) => isModal(view) || view.name === 'RNSScreen')
        .map((view) => [view.tag, view]),
    );
    // The last event comes when the motion ends and those before it after 1 ms: a screen gets
    // topWillAppear at 1 and topAppear at 350, while a modal's single topShow waits the full 350.
    // An empty list sets nothing.
    const tell = (view: View, events: string[]) => {
      for (const [step, event] of events.entries())
        clock.set(() => views.tell(view, event), step === events.length - 1 ? MOTION : 1);
    };
    for (const [tag, view] of now) if (!standing.has(tag)) tell(view, eventsOf(view)[0]);
    for (const [tag, view] of standing) if (!now.has(tag)) tell(view, eventsOf(view)[1]);
    standing = now;
    // A field that was taken away is told nothing, but its keyboard still has to go down.
    if (focused && !views.find(focused.tag)) {
      focused = null;
      moveKeyboard(false);
    }
  }

  const shown = (): View[] => views.visible(isVisible);

  function moveKeyboard(isUp: boolean): void {
    const height = isUp ? KEYBOARD_HEIGHT : 0;
    // Up, the frame starts at 544 of 844 and is 300 high. Down, it starts at 844 with no height.
    const end = { screenX: 0, screenY: window.height - height, width: window.width, height };
    const body = {
      startCoordinates: end,
      endCoordinates: end,
      duration: 250,
      easing: 'keyboard',
      isEventFromThisApp: true,
    };
    const word = isUp ? 'Show' : 'Hide';
    if (platform === 'ios') {
      emit('keyboardWillChangeFrame', body);
      emit(`keyboardWill${word}`, body);
    }
    // The wait equals the duration announced in the body.
    clock.set(() => emit(`keyboardDid${word}`, body), 250);
  }

  function focus(view: View): void {
    if (focused?.tag === view.tag) return;
    // Has to be read before the focus changes. From one field to another the keyboard stays up,
    // and no event of it is sent.
    const wasUp = focused !== null;
    if (focused) views.tell(focused, 'topBlur');
    focused = view;
    views.tell(view, 'topFocus');
    if (!wasUp) moveKeyboard(true);
  }

  function blur(): void {
    if (!focused) return;
    views.tell(focused, 'topEndEditing', { text: focused.props.text });
    views.tell(focused, 'topBlur');
    focused = null;
    moveKeyboard(false);
  }

  function type(view: View, text: string): void {
    focus(view);
    // Grows by one with each text, starting at 1.
    const eventCount = (typed.get(view.tag) ?? 0) + 1;
    typed.set(view.tag, eventCount);
    views.tell(view, 'topChange', { text, eventCount, selection: { start: text.length, end: text.length } });
  }

  views.onPlaced = noteChanges;
  views.onCommand = (view, command, words) => {
    const [x, y] = words as number[];
    if (command === 'focus') focus(view);
    else if (command === 'blur' && focused?.tag === view.tag) blur();
    else if (command === 'scrollTo') views.scroll(view, { x, y });
    else if (command === 'scrollToEnd') views.scroll(view, { x: Infinity, y: Infinity });
  };
  return {
    shown,
    focus,
    blur,
    type,
    /** The first line of the window that the keyboard covers. */
    keyboardTop: () => window.height - (focused ? KEYBOARD_HEIGHT : 0),
    focused: () => focused,
  };
}

export type NativeViews = ReturnType<typeof createNativeViews>;
