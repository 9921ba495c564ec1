import { act, render, screen, waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { QueryProvider } from '@testing/queryClient';
import { Text } from 'react-native';

import { AskedAt, nextMoment } from '@/core/answers';
import { text } from '@/core/shape';
import { useWidgetsStore } from '@/stores/widgets';

import { BoostFrame } from '.';

const boost = (title: string) => (
  <AskedAt value={nextMoment()}>
    <BoostFrame
      config={{ identifier: 'boost', url: 'https://stand.in/boost' }}
      data={{ title }}
      drawCard={(card) => <Text>{text(card.title)}</Text>}
    />
  </AskedAt>
);

test('what an answer names as outdated is fetched, heading and all, or gone until the next page', async () => {
  const data = { header: { title: { text: 'Heading' } }, data: { title: 'Updated' } };
  let answer = Promise.withResolvers<object>();
  connectCore({ fetch: async () => Response.json(await answer.promise) });
  const outdate = () => act(async () => useWidgetsStore.getState().setWidgetState('boost', true));
  await render(boost('Of the page'), { wrapper: QueryProvider });
  await outdate();
  expect([!!screen.queryByTestId('boost-skeleton'), screen.queryByText('Of the page')]).toEqual([true, null]);
  await act(async () => answer.resolve({ isError: false, data }));
  expect((await screen.findAllByText(/Heading|Updated/)).length).toBe(2);

  await screen.rerender(boost('Of the next page'));
  expect(screen.getByText('Of the next page')).toBeOnTheScreen();

  answer = Promise.withResolvers();
  await outdate();
  await act(async () => answer.resolve({ isError: true }));
  await waitFor(() => expect(screen.toJSON()).toBeNull());
  await screen.rerender(boost('Of the last page'));
  expect(screen.getByText('Of the last page')).toBeOnTheScreen();
});
