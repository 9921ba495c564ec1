import { fireEvent, render, screen } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';

import { useAppActions } from '@/actions';
import { EVENT_MAP } from '@/utils/analytics';

import { InfoBannerContainer } from '.';

jest.mock('@/actions');

const handleAppActions = jest.fn();
jest.mocked(useAppActions).mockReturnValue({ handleAppActions } as never);
beforeEach(() => jest.clearAllMocks());

const actions = [{ action: 'SYNC_CONTACTS' }];
const card = { header: { title: 'Who else?' }, cta: { label: 'Look', actions } };

test('each press is reported, then runs the card’s actions', async () => {
  await render(<InfoBannerContainer data={{ infoCards: [card], source: 'Cart' }} />);
  await screen.rerender(<InfoBannerContainer data={{ infoCards: [card], source: 'Cart' }} />);
  await fireEvent.press(screen.getByText('Look'));
  await fireEvent.press(screen.getByText('Look'));
  const click = [EVENT_MAP.TRUST_CARD_CTA_CLICKED, { ScreenName: 'Cart', Label: 'Look' }];
  expect(await takeEvents()).toEqual([[EVENT_MAP.TRUST_CARD_SHOWN, { ScreenName: 'Cart' }], click, click]);
  expect(handleAppActions.mock.calls).toEqual([[actions], [actions]]);
});
