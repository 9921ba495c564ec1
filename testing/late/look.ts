/*
 * Reads the rendered tree the way a customer sees it. `look` walks down from the frontmost modal,
 * or from the root when none is visible, passes over hidden branches and gathers texts, marked
 * items, alerts and states on the way. `isInReach` goes the other way, climbing from an element
 * until it meets that same front layer. Both work out the front afresh at each call, so they
 * follow sheets as these open and close.
 */
import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { navigationRef } from '@/core/navigation/navigationRef';

type Host = typeof screen.container;

const MARKS = /^(order-|habitTask-|appointmentTime$|deliveryName$)/;
const STATES = ['accessibilityState', 'aria-busy', 'aria-checked', 'aria-selected', 'value'] as const;

const isCovered = ({ props }: Host) =>
  props['aria-hidden'] === true ||
  props.accessibilityElementsHidden === true ||
  props.importantForAccessibility === 'no-hide-descendants' ||
  StyleSheet.flatten(props.style)?.display === 'none';

/** The sheet that covers all else, or the whole app. */
const inFront = (): Host =>
  screen.container.queryAll(({ type, props }) => type === 'Modal' && props.visible !== false).at(-1) ??
  screen.container;

/** Whether a finger reaches it. */
export function isInReach(host: Host): boolean {
  const front = inFront();
  for (let outer: Host | null = host; outer; outer = outer.parent) if (outer === front) return true;
  return false;
}

/** What a customer has before their eyes. */
export function look() {
  const texts: string[] = [];
  const marks: { id: string; text: string }[] = [];
  const states: string[] = [];
  /** What toasts and the like say. */
  const news: string[] = [];
  let isForm = false;
  let isBusy = false;

  /** Answers with the texts in it. */
  function read(host: Host | string): string {
    if (typeof host === 'string') {
      texts.push(host);
      return host;
    }
    // Nothing below a hidden element is read, so it adds no text, mark or state, and its parent
    // gets an empty string for it.
    if (isCovered(host)) return '';
    const { type, props, children } = host;
    if (props.accessibilityLabel) texts.push(String(props.accessibilityLabel));
    isForm ||= type === 'TextInput';
    isBusy ||= type === 'ActivityIndicator' || props['aria-busy'] === true || props.accessibilityState?.busy === true;
    for (const name of STATES) if (props[name] !== undefined) states.push(JSON.stringify(props[name]));
    // Joined without a gap, so a label split over nested texts reads as one in `marks` and `news`,
    // while `texts` keeps the pieces apart.
    const text = children.map(read).join('');
    if (props.role === 'alert' && text) news.push(text);
    if (MARKS.test(props.testID)) marks.push({ id: props.testID, text });
    return text;
  }
  read(inFront());

  const route = (navigationRef.isReady() && navigationRef.getCurrentRoute()?.name) || '';
  // One string to compare two looks by: a box that gets ticked changes it even where no word does.
  return { route, texts, marks, news, isForm, isBusy, picture: [route, ...texts, ...states].join('\n') };
}
