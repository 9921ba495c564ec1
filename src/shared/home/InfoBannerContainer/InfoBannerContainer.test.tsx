import { fireEvent, render, screen } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';

import { installActions } from '@/actions/actionTable';
import { AskedAt } from '@/core/answers';
import { EVENT_MAP } from '@/utils/analytics';

import { InfoBannerContainer } from '.';

test('each press is reported and runs the card’s actions, but for one that is still under way', async () => {
  const [sync, open] = [jest.fn(() => new Promise(() => undefined)), jest.fn()];
  installActions({ SYNC_CONTACTS: sync, APP_NAV: open });
  const cta = { label: 'Look', actions: [{ action: 'SYNC_CONTACTS' }, { action: 'APP_NAV' }] };
  const data = { infoCards: [{ header: { title: 'Who else?' }, cta }], source: 'Cart' };
  await render(<InfoBannerContainer data={data} />);
  await screen.rerender(<InfoBannerContainer data={{ ...data }} />);
  await fireEvent.press(screen.getByText('Look'));
  await fireEvent.press(screen.getByText('Look'));
  expect([sync, open].map(({ mock }) => mock.calls.length)).toEqual([1, 2]);
  const click = [EVENT_MAP.TRUST_CARD_CTA_CLICKED, { ScreenName: 'Cart', Label: 'Look' }];
  expect(await takeEvents()).toEqual([[EVENT_MAP.TRUST_CARD_SHOWN, { ScreenName: 'Cart' }], click, click]);
});

test('it is reported with each answer of its page', async () => {
  const page = (askedAt: number) => (
    <AskedAt value={askedAt}>
      <InfoBannerContainer />
    </AskedAt>
  );
  await render(page(1));
  await screen.rerender(page(1));
  await screen.rerender(page(2));
  const shown = [EVENT_MAP.TRUST_CARD_SHOWN, { ScreenName: 'Home' }];
  expect(await takeEvents()).toEqual([shown, shown]);
});
