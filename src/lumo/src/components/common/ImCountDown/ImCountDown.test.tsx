import { act, render, screen } from '@testing-library/react-native';

import ImCountDown from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  [90, '01m30s'],
  [3900, '05m00s'],
  [-5, '00m00s'],
])('%s seconds ahead it shows %s, and calls back once', async (seconds, shown) => {
  const onFinish = jest.fn();
  const timestamp = Date.now() + seconds * 1000;
  const pill = () => <ImCountDown timestamp={timestamp} onFinishCountDown={() => onFinish()} />;
  await render(pill());
  expect(screen.root).toHaveTextContent(shown);
  expect(onFinish).toHaveBeenCalledTimes(seconds < 0 ? 1 : 0);
  await act(async () => jest.advanceTimersByTime(Math.abs(seconds) * 1000));
  await screen.rerender(pill());
  expect(screen.root).toHaveTextContent('00m00s');
  expect(onFinish).toHaveBeenCalledTimes(1);
});
