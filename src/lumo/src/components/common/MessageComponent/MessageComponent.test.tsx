/*
 * Checks first how a message is cut into segments, then how the drawn bubble joins them again and
 * answers a tap.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import MessageComponent from '.';
import { segmentsOf } from './segmentsOf';

// The "$" are cut away first: "$5$$" splits into "", "5", "" and "", and of these only "5" is
// kept. A "<P" counts only at the very start of a piece, and case matters there.
test.each([
  ['See <P id={a}>this</P>', [{ text: 'See <P id={a}>this</P>' }]],
  ['<p id={a}>this</p>', [{ text: '<p id={a}>this</p>' }]],
  ['$5$$', [{ text: '5' }]],
  ['<P id={}>this</b> is lost', [{ id: '', text: 'this' }]],
  ['<Pid={a}>this</P>', []],
  ['<P id={a}>one</P><P id={b}>two</P>', [{ id: 'a}>one</P><P id={b', text: 'two' }]],
])('%s', (message, segments) => {
  expect(segmentsOf(message)).toEqual(segments);
});

test('a span stands in its sentence and hands over its identifier', async () => {
  const onPressLink = jest.fn();
  await render(<MessageComponent message="Read our $<P id={terms}>terms</P>$ first" onPressLink={onPressLink} />);
  expect(screen.getByText('Read our terms first')).toBeVisible();
  await fireEvent.press(screen.getByRole('link'));
  expect(onPressLink.mock.calls).toEqual([['terms']]);
});
