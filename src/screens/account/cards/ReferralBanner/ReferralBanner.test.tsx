import { fireEvent, render, screen } from '@testing-library/react-native';

import { ReferralBanner } from '.';

test('the title runs on into the offer, and only the arrow refers', async () => {
  const onReferAFriend = jest.fn();
  await render(<ReferralBanner title="Earn ₹" CTAText="100" actions={{ onReferAFriend }} />);
  await fireEvent.press(screen.getByText('Earn ₹100'));
  expect(onReferAFriend).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByLabelText('Refer a friend'));
  expect(onReferAFriend.mock.calls).toEqual([[]]);
});
