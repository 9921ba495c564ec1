import { fireEvent, render, screen } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';
import { AxiosError, AxiosHeaders } from 'axios';
import { Text } from 'react-native';

import { useAppLaunchStore } from '@/navigation/state';
import { nativeExceptions } from '@/platform/diagnostics/exceptions';
import { EVENT_MAP } from '@/utils/analytics';

import { ErrorHandler, startExceptionHandlers } from '.';

/** Its request holds the customer's login. */
const failure = new AxiosError('Request failed', 'ERR_BAD_RESPONSE', {
  headers: new AxiosHeaders({ tljwt: 'secret' }),
});
const REPORTED = { error: 'AxiosError: Request failed', message: 'Request failed', name: 'AxiosError' };

test('a crashed view gives way to a screen that builds it afresh', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  let isBroken = true;
  function Page() {
    if (isBroken) throw failure;
    return <Text>Home</Text>;
  }
  await render(
    <ErrorHandler>
      <Page />
    </ErrorHandler>,
  );
  expect(screen.getByText('Oops, something went wrong')).toBeVisible();
  expect(useAppLaunchStore.getState().showRootAppShell).toBe(false);
  expect(await takeEvents()).toEqual([[EVENT_MAP.ERROR_HANDLER, { ...REPORTED, errorIn: expect.any(String) }]]);

  await fireEvent.press(screen.getByText('Refresh App'));
  expect(screen.getByText('Refresh App')).toBeVisible();
  isBroken = false;
  await fireEvent.press(screen.getByText('Refresh App'));
  expect(screen.getByText('Home')).toBeVisible();
  expect((await takeEvents()).map(([event]) => event)).toEqual([
    EVENT_MAP.ERROR_REFRESH_CLICKED,
    EVENT_MAP.ERROR_HANDLER,
    EVENT_MAP.ERROR_REFRESH_CLICKED,
  ]);
});

test('errors that nobody caught are reported, and tell where they come from', async () => {
  const reportRedScreen = jest.fn();
  ErrorUtils.setGlobalHandler(reportRedScreen);
  startExceptionHandlers();
  ErrorUtils.getGlobalHandler()(failure, true);
  expect(reportRedScreen).toHaveBeenCalledTimes(1);
  nativeExceptions.handler()?.handle('Out of memory');

  const [script, native] = (await takeEvents()).map(([, properties]) => properties);
  expect(script).toEqual({ error: REPORTED.error, isFatal: true, errorIn: expect.any(String) });
  expect(native).toEqual({ error: 'Out of memory', errorIn: expect.any(String) });
  expect(script?.errorIn).not.toBe(native?.errorIn);
});
