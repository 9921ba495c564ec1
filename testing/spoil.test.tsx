/*
 * Checks `faultsWhenSpoilt` with a view that passes its properties on unread. Each row pairs a
 * sample with part of one fault it must yield; other wrong values may add more.
 */
import { Text, type TextProps } from 'react-native';

import { faultsWhenSpoilt } from './spoil';

const Trusting = (props: TextProps) => <Text {...props} />;

test.each<[TextProps, string]>([
  [{ numberOfLines: 2 }, 'Text has numberOfLines: "2"'],
  [{ style: { opacity: 0.5 } }, 'Text has style.opacity: "2"'],
  [{ style: { marginTop: 1 } }, 'Text has style.marginTop: "text"'],
  [{ style: {} }, 'Text has style.text'],
  [{ children: 'Hello' }, 'Objects are not valid as a React child'],
])('a view that hands on %j unread is found out', async (props, fault) => {
  expect(await faultsWhenSpoilt(<Trusting {...props} />)).toContainEqual(expect.stringContaining(fault));
});

test('a sample that shows nothing proves nothing', async () => {
  const Empty = () => null;
  // Without properties there is nothing to spoil, so the list is exact.
  expect(await faultsWhenSpoilt(<Empty />)).toEqual(['The sample itself draws nothing.']);
});
