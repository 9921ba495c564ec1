/*
 * Makes the nesting visible as text: each frame writes its name and brackets around its children.
 */
import { render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { combineComponents } from './combineComponents';

const frame = (name: string) =>
  function Frame({ children }: { children?: ReactNode }) {
    return (
      <Text>
        {name}({children})
      </Text>
    );
  };

// Without wrappers the children come through bare. With three, the innermost is built first: c(x),
// then b(c(x)), then a(b(c(x))).
test.each([
  [[], 'x'],
  [[frame('a'), frame('b'), frame('c')], 'a(b(c(x)))'],
])('the first wrapper is the outermost', async (wrappers, expected) => {
  const Combined = combineComponents(...wrappers);
  await render(
    <Text testID="all">
      <Combined>x</Combined>
    </Text>,
  );
  expect(screen.getByTestId('all')).toHaveTextContent(expected);
});
