import { act, render } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { createStandIn } from '@testing/standIn';
import { Linking } from 'react-native';

import { ActionsProvider } from '@/core/actions';
import { useRawUserStore } from '@/session/user';
import { useFlagsStore } from '@/stores/utm-experiments';

import { Boot } from '.';

const standIn = createStandIn();
const handleAppAction = jest.fn();
const asked = (path: string) => standIn.requests.filter(({ url }) => url.includes(path));
const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 50)));

beforeEach(() => {
  connectCore(standIn);
  standIn.requests.length = 0;
  handleAppAction.mockClear();
  useFlagsStore.setState({ flags: {} });
  useRawUserStore.getState().resetUser();
});

test.each([
  ['find-friends', 1, [[expect.objectContaining({ action: 'OPEN_BOTTOM_SHEET' })]]],
  ['sale', 0, []],
])('customers of the campaign "%s"', async (campaign, questions, actions) => {
  const link = `https://www.example.com/?utm_campaign=${campaign}&utm_medium=&int_cmp=1`;
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(link);
  const { unmount } = await render(
    <ActionsProvider actions={{ handleAppAction }}>
      <Boot />
    </ActionsProvider>,
  );
  await settle();
  expect(asked('campaign-events').map(({ url }) => new URL(url).search)).toEqual([`?utm_campaign=${campaign}`]);
  expect(asked('contact-sync')).toEqual([]);

  await act(() => useRawUserStore.getState().updateUserStore({ user: { isLoggedIn: true } }));
  await settle();
  expect(asked('contact-sync')).toHaveLength(questions);
  expect(handleAppAction.mock.calls).toEqual(actions);
  await unmount();
});
