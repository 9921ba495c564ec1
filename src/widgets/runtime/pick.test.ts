/*
 * Runs pickActions and pickContext against one fixed page for three widgets: one that names
 * nothing, one that names some entries, and one that takes all.
 */
import type { IWidgetView } from '../types';
import { pickActions, pickContext } from './pick';

const view = (lists: Partial<IWidgetView>) => Object.assign(() => null, lists) as IWidgetView;
const onPress = () => undefined;

test.each([
  [view({}), {}, {}],
  [
    view({ actions: ['onPress', 'onMissing'], context: ['name', 'count', 'isOpen'] }),
    { onPress },
    { name: 'a', isOpen: false },
  ],
  [
    view({ mapAllActions: true, mapAllContext: true }),
    { onPress, onOther: onPress },
    { name: 'a', isOpen: false, other: 1 },
  ],
])('a widget gets what it names %#', (widget, actions, context) => {
  // The page holds an undefined onMissing and a count of 0: both stay out even when named, while
  // isOpen passes as false.
  expect(pickActions(widget, { onPress, onOther: onPress, onMissing: undefined })).toEqual(actions);
  expect(pickContext(widget, { name: 'a', count: 0, isOpen: false, other: 1 })).toEqual(context);
});
