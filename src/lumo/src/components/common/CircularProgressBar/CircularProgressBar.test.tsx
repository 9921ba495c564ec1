import { render, screen } from '@testing-library/react-native';

import CircularProgressBar, { type ICircularProgressBar } from '.';

test.each<[ICircularProgressBar, number, string]>([
  [{ value: 5, maxValue: 8, valueSuffix: '/ 8' }, 63, '5/ 8'],
  [{ value: 33 }, 33, '33'],
  [{ value: 120, maxValue: 100 }, 100, '120'],
  [{ value: -5 }, 0, '-5'],
  [{ value: 0, maxValue: 0 }, 0, '0'],
  [{ value: 2, maxValue: 4, title: '2/4', showProgressValue: false }, 50, '2/4'],
  [{ value: null as never, valueSuffix: {} as never }, 0, ''],
  [{ value: 10, children: <></> }, 10, ''],
])('%j fills %d per cent and reads "%s"', async (props, now, text) => {
  await render(<CircularProgressBar {...props} />);
  const ring = screen.getByRole('progressbar');
  expect(ring).toHaveAccessibilityValue({ now });
  expect(ring).toHaveTextContent(text);
});
