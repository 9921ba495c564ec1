/*
 * Checks which card verdict ends up in the rewards store. The request module is mocked, so a test
 * decides what is answered and in which order.
 */
import { act, renderHook } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';

import { forgetRewards, useRewardsStore } from '@/stores/payments';
import { EVENT_MAP } from '@/utils/analytics';

import { askAboutCard } from './rewardRequests';
import { useVerifyReward } from './useVerifyReward';

jest.mock('./rewardRequests');

const FOR_CARDS = { rewardId: 'points', title: 'Points', applicableOnPaymentMethod: 'card' };
const callout = () => useRewardsStore.getState().callout;

async function openForm(selectedReward = FOR_CARDS) {
  // The old verdict must be there before the hook mounts, since mounting is what clears it.
  useRewardsStore.setState({ selectedReward, callout: { isCardEnabled: false } });
  return (await renderHook(useVerifyReward)).result.current.verifyRewardOnCard;
}

afterEach(() => {
  // Also drops one-time answers that a test has not used up, which the next test would otherwise
  // receive.
  jest.mocked(askAboutCard).mockReset();
  forgetRewards();
});

test('a reward for all ways of paying asks nothing, and an earlier card’s verdict is gone', async () => {
  const verify = await openForm({ rewardId: 'miles', title: 'Miles', applicableOnPaymentMethod: 'all' });
  await verify('411111');
  expect([jest.mocked(askAboutCard).mock.calls, callout()]).toEqual([[], null]);
});

test('the verdict is that of the card typed last, and a failed check leaves it', async () => {
  const slow = Promise.withResolvers<{ isCardEnabled: boolean }>();
  jest
    .mocked(askAboutCard)
    .mockReturnValueOnce(slow.promise)
    .mockResolvedValueOnce({ isCardEnabled: false })
    .mockRejectedValueOnce(new Error('offline'));
  const verify = await openForm();
  await act(async () => {
    // Check 1 hangs while check 2 stores false. The late true then belongs to an outdated number
    // and is dropped, and check 3 rejects without touching the verdict.
    const first = verify('411111');
    await verify('555555');
    slow.resolve({ isCardEnabled: true });
    await first;
    await verify('555556');
  });
  expect(callout()).toEqual({ isCardEnabled: false });
  expect(await takeEvents()).toEqual([[EVENT_MAP.TWID_PAYMENT_FAILURE, { 'Reward Partner': 'Points' }]]);
});
