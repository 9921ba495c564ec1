/*
 * Renders the bottom island and the contact widgets with spoilt versions of their sample props and
 * expects none of them to fail. The contact samples come from the backend's data, and their type
 * picks the component from the home widget table. A variant passes only once the contacts skeleton
 * is gone as well.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { render, screen, waitFor } from '@testing-library/react-native';
import { spoil, WRONG } from '@testing/spoil';
import { isPlainObject } from 'es-toolkit';
import type { ComponentType } from 'react';

import { storeSyncedContacts } from '@/stores/synced-contacts';
import { BottomIslandV2Carousel } from '@/widgets/common/BottomIslandV2';

import { contacts } from '../../../../backend/data/home/contacts';
import { widgets } from '../widgets';

jest.mock('@/actions', () => ({
  useAppActions: () => ({}),
  useEventSwitch: () => ({}),
  useGenericActions: () => ({}),
}));

const island = {
  id: 1,
  widget: {
    image: 'https://a.example/a.png',
    title: 'Cart',
    subtitle: 'Waiting',
    bgColor: '#FFFFFF',
    button: { text: 'Open', ctaAction: { action: 'OPEN' }, bgColor: '#FFFFFF' },
    closeIcon: { icon: 'https://a.example/x.png' },
  },
};
/**
 * The island is listed twice, so two entries share the id 1. A sample whose type is not in the
 * table throws right here, while the tests are still being set up.
 */
const VIEWS: [string, ComponentType<never>, object][] = [
  ['BOTTOM_ISLAND', BottomIslandV2Carousel, { list: [island, island] }],
  ...contacts('ZV', 'http://stand.in').map(({ type, data }): [string, ComponentType<never>, object] => [
    type,
    widgets[type]!(),
    data.props,
  ]),
];

/**
 * One client serves all renders, so an answer cached for one variant can be used by the next.
 * Clearing it at the end also cancels the timers that would drop those answers later.
 */
const client = new QueryClient();
afterAll(() => client.clear());

test.each(VIEWS)('%s shows whatever a page sends', async (_, view, sample) => {
  const friend = { id: '1', displayName: 'Farah', phoneNumber: '98', customerSince: '', exists: true as const };
  await storeSyncedContacts({ contacts: [friend] });
  const Widget = view as ComponentType<object>;
  const refused: unknown[] = [];
  for (const props of WRONG.flatMap((wrong) => spoil(sample, wrong).filter(isPlainObject))) {
    try {
      await render(<Widget {...props} />, {
        wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
      });
      // queryByTestId gives null when nothing matches, so widgets without a skeleton pass at once.
      await waitFor(() => expect(screen.queryByTestId('contacts-skeleton')).toBeNull());
    } catch (error) {
      refused.push(error);
    }
  }
  expect(refused).toEqual([]);
});
