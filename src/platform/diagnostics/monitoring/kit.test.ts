/*
 * Starts the New Relic binding over a faked native module, and checks that the options arrive
 * there while the console's methods and the global error handler stay the same functions.
 */
import { NativeModules } from 'react-native';

import type { IMonitoringOptions } from '.';
import { monitoring } from './index.native.newrelic';

test('the real agent starts without taking the console or uncaught errors', () => {
  const startAgent = jest.fn();
  // Whatever else the agent calls natively gets a fresh mock, so no method is missing.
  NativeModules.NRMModularAgent = new Proxy(
    { startAgent },
    { get: (own, name) => Reflect.get(own, name) ?? jest.fn() },
  );
  // Has to come before the handlers are noted, or the spy itself would count as a change.
  jest.spyOn(console, 'log').mockReturnValue();
  const handlers = () => [console.log, console.warn, console.error, ErrorUtils.getGlobalHandler()];
  const before = handlers();
  monitoring.start('token', { httpResponseBodyCaptureEnabled: false } as IMonitoringOptions);
  expect(startAgent.mock.lastCall?.at(-1)).toMatchObject({ httpResponseBodyCaptureEnabled: false });
  expect(handlers()).toEqual(before);
});
