import type * as Kit from 'clevertap-react-native';
import { Linking, Platform } from 'react-native';

import { getLaunchLink } from '../../launch-link';
import { cleverTap } from './index.native.clevertap';

const mockKit: Record<string, jest.Mock> = { getInitialUrl: jest.fn(), addListener: jest.fn() };
jest.mock('clevertap-react-native', () => mockKit as unknown as typeof Kit);
jest.mock('.', () => jest.requireActual<typeof import('./index.native.clevertap')>('./index.native.clevertap'));

test.each([
  ['its icon', 'ios', null, ['CleverTap initialUrl is nil', null], null],
  ['a message, of which an iPhone tells nothing', 'ios', null, [null, 'zorvan://cart'], 'zorvan://cart'],
  ['another link', 'ios', 'zorvan://shop', [null, 'zorvan://cart'], 'zorvan://shop'],
  ['its icon, after a message had opened it', 'android', null, [null, 'zorvan://cart'], null],
] as const)('the app was opened by %s on %s', async (_, system, ofPhone, ofKit, link) => {
  jest.replaceProperty(Platform, 'OS', system);
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(ofPhone);
  mockKit.getInitialUrl!.mockImplementation((answer: (...words: unknown[]) => void) => answer(...ofKit));
  expect(await getLaunchLink()).toBe(link);
});

test('the id of each new profile is told', () => {
  const listener = jest.fn();
  cleverTap.whenIdChanges(listener);
  mockKit.addListener!.mock.lastCall?.[1]({ CleverTapID: 'ct-2' });
  expect(listener).toHaveBeenCalledWith('ct-2');
});
