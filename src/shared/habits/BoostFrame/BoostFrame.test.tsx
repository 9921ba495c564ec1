import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { QueryProvider } from '@testing/queryClient';
import { Text } from 'react-native';

import { AskedAt, nextMoment, useUntilNextAnswer } from '@/core/answers';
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

test('a boost of its page’s own gets no heading with an update, and gives way to the next page', async () => {
  const data = { header: { title: { text: 'Heading' } }, data: { title: 'Updated' } };
  const answer = { isError: false, data };
  connectCore({ fetch: async () => Response.json(answer) });
  await render(boost('Of the page'), { wrapper: QueryProvider });
  await act(async () => useWidgetsStore.getState().setWidgetState('boost', true));
  await screen.findByText('Updated');
  expect(screen.queryByText('Heading')).toBeNull();

  await screen.rerender(boost('Of the next page'));
  expect(screen.getByText('Of the next page')).toBeOnTheScreen();

  answer.isError = true;
  await act(async () => useWidgetsStore.getState().setWidgetState('boost', true));
  await screen.rerender(boost('Of the last page'));
  expect(screen.getByText('Of the last page')).toBeOnTheScreen();
});

function Claim() {
  const [label, setLabel] = useUntilNextAnswer('Claim');
  return <Text onPress={() => setLabel('Claimed')}>{label}</Text>;
}

test('a boost of its page’s own isn’t offered again when its news can’t be had', async () => {
  connectCore({ fetch: async () => Response.json({ isError: true }) });
  const config = { identifier: 'boost', url: 'https://stand.in/boost' };
  await render(<BoostFrame config={config} data={{ title: 'Boost' }} drawCard={() => <Claim />} />, {
    wrapper: QueryProvider,
  });
  await fireEvent.press(screen.getByText('Claim'));
  await act(async () => useWidgetsStore.getState().setWidgetState('boost', true));
  expect(await screen.findByText('Claimed')).toBeOnTheScreen();
});
