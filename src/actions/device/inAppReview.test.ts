/*
 * Plays through the ways in which a rating prompt can end, and compares the recorded events, the
 * visits to the store and the logged errors. The store's module and the opening of links are
 * mocked, and fake timers replace the waiting.
 */
import { propertiesOf } from '@testing/events';
import * as StoreReview from 'expo-store-review';
import { Linking } from 'react-native';

import { logError } from '@/core/errors/logError';

import { showInAppRatingModal } from '.';

jest.mock('expo-store-review');
jest.mock('@/core/errors/logError');

const open = jest.spyOn(Linking, 'openURL');
/**
 * Stays pending for good, like a prompt that gives no answer.
 */
const never = () => new Promise<never>(() => undefined);

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  jest.mocked(StoreReview.isAvailableAsync).mockResolvedValue(true);
});
afterEach(() => jest.useRealTimers());

// Each row gives the prompt's behaviour, the store's behaviour, the expected events and how often
// a link is opened. ERROR is expected only where the store fails as well.
test.each<[string, () => Promise<void>, () => Promise<void>, string[], number]>([
  ['shows', async () => undefined, async () => undefined, ['TRIGGERED', 'SHOWN'], 0],
  [
    'fails, and the store opens',
    () => Promise.reject(new Error('No')),
    async () => undefined,
    ['TRIGGERED', 'SHOWN'],
    1,
  ],
  ['never shows, and the store opens', never, async () => undefined, ['TRIGGERED', 'SHOWN'], 1],
  ['fails like the store', never, () => Promise.reject(new Error('No store')), ['TRIGGERED', 'ERROR'], 1],
])('a prompt that %s', async (_, requestReview, openURL, events, visits) => {
  jest.mocked(StoreReview.requestReview).mockImplementation(requestReview);
  open.mockImplementation(openURL);
  showInAppRatingModal('order');
  // Within these five seconds of fake time a silent prompt has to be given up and the store tried.
  await jest.advanceTimersByTimeAsync(5000);
  expect(await propertiesOf('In App Rating(LUMO)')).toEqual(events.map((event) => ({ event, source: 'order' })));
  expect(open).toHaveBeenCalledTimes(visits);
  expect(logError).toHaveBeenCalledTimes(events.includes('ERROR') ? 1 : 0);
});
