import { fireEvent, render, screen } from '@testing-library/react-native';

import { DeleteUserAccount } from './DeleteUserAccount';
import { HelpCard } from './feedback/HelpCard';
import { UserExperience } from './feedback/UserExperience';
import { OrderSummaryCard } from './order/OrderSummaryCard';
import { OrderTestCard } from './order/OrderTestCard';
import { ReferAndEarnCard } from './referral/ReferAndEarnCard';
import { ReferralModal } from './referral/ReferralModal';

const press = (text: string) => fireEvent.press(screen.getByText(text));
const dismiss = () => fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
const host = jest.fn();
beforeEach(() => host.mockClear());

test.each([
  ['Track', 'ZV-7', <OrderSummaryCard key="" orderNo="ZV-7" orderSummary={{ buttonCta: 'Track' }} onClick={host} />],
  ['Order A Test Now', 'thyroid', <OrderTestCard key="" id="thyroid" actions={{ onOrderATestNow: host }} />],
  ['Chat with us', 'WHATSAPP', <HelpCard key="" actions={{ onContactSupportClick: host }} />],
  ['Book Appointment', '', <ReferAndEarnCard key="" actions={{ onButtonClick: host }} />],
])('"%s" tells the host "%s"', async (label, told, card) => {
  await render(card);
  await press(label);
  expect(host.mock.calls).toEqual([[told]]);
});

test('a rating is reported, then the words that were submitted, but none that were dismissed', async () => {
  await render(<UserExperience ratings={[{ id: 'Good' }, { id: 'Bad' }]} actions={{ onRatingClick: host }} />);
  await press('Good');
  await fireEvent.changeText(screen.getByLabelText('Your feedback'), 'Never mind');
  await dismiss();

  await press('Bad');
  await press('Submit');
  expect(host.mock.calls).toEqual([['Good'], ['Bad']]);

  await fireEvent.changeText(screen.getByLabelText('Your feedback'), 'It came late');
  await press('Submit');
  await screen.findByText('Thank you for the feedback');
  expect(host.mock.calls).toEqual([['Good'], ['Bad'], ['It came late']]);
  expect(screen.queryByText('Submit')).toBeNull();
});

test('the referral modal has no label without a code, and only its cross closes it', async () => {
  await render(<ReferralModal closeIcon="" actions={{ onInviteNow: host }} />);
  expect(screen.queryByText('Your Referral Code')).toBeNull();
  await dismiss();
  await press('Invite Now');
  expect(host.mock.calls).toEqual([[]]);
  await fireEvent.press(screen.getByLabelText('Close'));
  expect(screen.queryByText('Invite Now')).toBeNull();
});

test('an account is deleted only when the sheet is confirmed', async () => {
  await render(<DeleteUserAccount onDeleteAccount={host} />);
  await press('Delete User Account');
  expect(screen.queryByText('Delete address')).toBeNull();
  await dismiss();
  expect(host).not.toHaveBeenCalled();

  await press('Delete User Account');
  await press('Delete');
  expect(host.mock.calls).toEqual([[]]);
  expect(screen.queryByText('Delete')).toBeNull();
});
