import * as Haptics from 'expo-haptics';

import { handleFeedback } from '.';

jest.mock('expo-haptics');

test('a phone that cannot vibrate disturbs nobody, and the soft effect is the usual one', async () => {
  jest.mocked(Haptics.impactAsync).mockRejectedValue(new Error('No motor'));
  expect(() => handleFeedback({})).not.toThrow();
  expect(Haptics.impactAsync).toHaveBeenCalledWith('soft');
  // Jest fails the test for a rejection that nobody catches.
  await new Promise(setImmediate);
});
