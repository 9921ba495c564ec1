import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';

import { installActions } from '@/actions/actionTable';
import { EVENT_MAP } from '@/utils/analytics';

import { InfoBannerContainer } from '.';

const card = { header: { title: 'Who else?' }, cta: { label: 'Look', actions: [{ action: 'SYNC_CONTACTS' }] } };

test('a press is reported and runs the card’s action, and none counts before that has ended', async () => {
  const { promise, resolve } = Promise.withResolvers<void>();
  const sync = jest.fn(() => promise);
  installActions({ SYNC_CONTACTS: sync });
  await render(<InfoBannerContainer data={{ infoCards: [card], source: 'Cart' }} />);
  await screen.rerender(<InfoBannerContainer data={{ infoCards: [card], source: 'Cart' }} />);
  const press = () => fireEvent.press(screen.getByText('Look'));
  await press();
  await press();
  const click = [EVENT_MAP.TRUST_CARD_CTA_CLICKED, { ScreenName: 'Cart', Label: 'Look' }];
  expect(await takeEvents()).toEqual([[EVENT_MAP.TRUST_CARD_SHOWN, { ScreenName: 'Cart' }], click]);

  await act(async () => resolve());
  await press();
  expect(await takeEvents()).toEqual([click]);
  expect(sync).toHaveBeenCalledTimes(2);
});

test('a press opens the card’s page again while what it also asks for is still under way', async () => {
  const [sync, open] = [jest.fn(() => new Promise(() => undefined)), jest.fn()];
  installActions({ SYNC_CONTACTS: sync, APP_NAV: open });
  const cta = {
    label: 'Look',
    actions: [{ action: 'SYNC_CONTACTS', actionData: { from: 'card' } }, { action: 'APP_NAV' }],
  };
  await render(<InfoBannerContainer data={{ infoCards: [{ ...card, cta }] }} />);
  await fireEvent.press(screen.getByText('Look'));
  await fireEvent.press(screen.getByText('Look'));
  expect([sync, open].map(({ mock }) => mock.calls.length)).toEqual([1, 2]);
});
