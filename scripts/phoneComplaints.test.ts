import { type Scene, complaintsAbout } from '../e2e/phone/complaints.ts';
import type { View } from '../e2e/phone/view.ts';
import { walk } from '../e2e/phone/view.ts';

let lastTag = 0;

const view = (name: string, props: View['props'] = {}, ...children: View[]): View => ({
  tag: (lastTag += 1),
  name,
  props,
  children,
  handle: null,
});
const raw = (text: string) => view('RCTRawText', { text });
const text = (props: View['props'] = {}, ...children: View[]) =>
  view('RCTText', { fontFamily: 'Figtree-Regular', ...props }, ...(children.length > 0 ? children : [raw('Hello')]));
const screen = (...children: View[]) =>
  view('RNSScreenStack', {}, view('RNSScreen'), view('RNSScreen', { gestureEnabled: true }, ...children));
const modal = (...children: View[]) => view('ModalHostView', { visible: true }, ...children);
const button = (accessibilityLabel: string, accessibilityRole = 'button') =>
  view('RCTView', { onClick: true, accessibilityLabel, accessibilityRole });
const field = () => view('AndroidTextInput', { placeholder: 'Name', fontFamily: 'Figtree-Regular' });

interface Circumstances {
  platform?: 'android' | 'ios';
  /** How far the list around a field can be scrolled. */
  room?: number;
  /** The window's. */
  height?: number;
}

/** Every view is 20 by 20 and stands at 600, below the edge of an open keyboard, unless told otherwise. */
function complaints(top: View, { platform = 'ios', room = 0, height = 844 }: Circumstances) {
  const placed = walk(top);
  const scene: Scene = {
    device: { platform, window: { width: 390, height } },
    views: {
      all: () => placed,
      aroundOf: (tag) => placed.find(([it]) => it.tag === tag)?.[1] ?? [],
      boxOf({ props }, rules) {
        const { y = 600, width = 20, height: tall = 20, needed = 0 } = props;
        const across = rules === 'browser' ? 20 : Number(width);
        return { left: 0, top: 0, x: 0, y: Number(y), width: across, height: Number(tall), needed: Number(needed) };
      },
      roomBelow: () => room,
    },
    controls: {
      shown: () => placed.map(([it]) => it),
      focused: () => placed.find(([{ name }]) => name === 'AndroidTextInput')?.[0] ?? null,
      keyboardTop: () => 544,
    },
    fonts: new Set(['Figtree-Regular']),
  };
  return complaintsAbout(scene);
}

test.each<[string, View, Circumstances?]>([
  ['stands outside a text', screen(raw('Hello'))],
  [`can't take opacity: "0.5"`, screen(view('RCTView', { opacity: '0.5' }))],
  [`can't take backgroundColor: "#fffff"`, screen(view('RCTView', { backgroundColor: '#fffff' }))],
  ['RCTText ignores aria-live', screen(text({ 'aria-live': 'polite' }))],
  ["the phone's own font", screen(text({ fontFamily: undefined }))],
  ["Lobster, which isn't loaded", screen(text({ fontFamily: 'Lobster' }))],
  ['weight 700', screen(text({}, view('RCTVirtualText', { fontWeight: '700' }, raw('Hello'))))],
  ['A picture is 0 by 20', screen(view('ViewManagerAdapter_ExpoImage', { width: 0 }))],
  ['The keyboard covers 76 of 20', screen(field()), { platform: 'android' }],
  ['The keyboard covers 26 of 20', screen(view('RCTScrollView', {}, field())), { room: 50 }],
  ['A control lies 20 points lower than anybody can scroll', screen(button('Try again')), { height: 600 }],
  ['"Hello" ends 20 points below what holds it', screen(view('RCTView', {}, text({ height: 40 })))],
  [
    '"" ends 5 points below what holds it',
    screen(view('RCTScrollView', { horizontal: true, y: 595 }, view('RCTView', {}, button('Add to Cart')))),
  ],
  ['A scroller without any height', screen(view('RCTScrollView', { height: 0 }, view('RCTView')))],
  ['"Hello" is 20 points high, and its lines take 34', screen(text({ needed: 34 }))],
  ['A browser would place this otherwise', screen(view('RCTView', { width: 90 }))],
  ['beside another one', screen(modal(button('Close')), modal())],
  ['Nothing leads back', screen(modal())],
  [
    'Nothing leads back',
    view(
      'RNSScreenStack',
      {},
      view('RNSScreen', { gestureEnabled: false }),
      view('RNSScreen', { gestureEnabled: false }, button('Reviews', 'tab')),
    ),
  ],
])('a phone minds it: %s', (complaint, top, circumstances = {}) => {
  expect(complaints(top, circumstances)).toEqual([expect.stringContaining(complaint)]);
});

test.each<[string, View, Circumstances?]>([
  ['a text in the font of the text around it', screen(text({}, view('RCTVirtualText', {}, raw('Hello'))))],
  ['a field that can be scrolled free', screen(view('RCTScrollView', {}, field())), { room: 80 }],
  [
    'a control that can be scrolled to',
    screen(view('RCTScrollView', { y: 580 }, button('Try again'))),
    { height: 600, room: 20 },
  ],
  [
    'a list without any height that is empty',
    screen(view('RCTScrollView', { height: 0 }, view('RCTView', { height: 0 }))),
  ],
  ['a modal inside another one', screen(modal(modal(button('Close'))))],
  ['modals beside each other on Android', screen(modal(), modal()), { platform: 'android' }],
  ['a screen without a swipe, but with a button', view('RNSScreenStack', {}, view('RNSScreen', {}, button('Back')))],
])('a phone takes %s', (_, top, circumstances = {}) => {
  expect(complaints(top, circumstances)).toEqual([]);
});
