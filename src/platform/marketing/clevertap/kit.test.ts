/*
 * Checks that `whenIdChanges` unwraps the kit's event and tells its listener the bare id.
 */
import type * as Kit from 'clevertap-react-native';

import { cleverTap } from './index.native.clevertap';

/**
 * Jest lifts `jest.mock` above this line and lets its factory use outer names that begin with
 * "mock".
 */
const mockKit: Record<string, jest.Mock> = { addListener: jest.fn() };
jest.mock('clevertap-react-native', () => mockKit as unknown as typeof Kit);

test('the id of each new profile is told', () => {
  const listener = jest.fn();
  cleverTap.whenIdChanges(listener);
  mockKit.addListener!.mock.lastCall?.[1]({ CleverTapID: 'ct-2' });
  expect(listener).toHaveBeenCalledWith('ct-2');
});
