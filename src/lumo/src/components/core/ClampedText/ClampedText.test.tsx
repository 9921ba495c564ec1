import { fireEvent, render, screen } from '@testing-library/react-native';

import ClampedText from '.';

// Lines of this variant are 16.8 high.
test.each([
  [33.6, false],
  [34, false],
  [50.4, true],
])('a text %d high, clamped to two lines, fades out: %p', async (height, fades) => {
  await render(
    <ClampedText variant="body-base-regular" numberOfLines={2}>
      An answer
    </ClampedText>,
  );
  await fireEvent(screen.getByText('An answer').parent!, 'layout', { nativeEvent: { layout: { height } } });
  expect(screen.queryAllByTestId('fade')).toHaveLength(fades ? 1 : 0);
});
