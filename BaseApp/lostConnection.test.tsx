import { act, fireEvent, screen } from '@testing-library/react-native';
import { mountApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';

import { MEERA } from '../backend/data/people.ts';

const press = async (text: string) => fireEvent.press((await screen.findAllByText(text))[0]!);

async function pullDown(): Promise<void> {
  const [list] = screen.container.queryAll(({ props }) => Boolean(props.refreshControl)).slice(-1);
  await act(async () => list!.props.refreshControl.props.onRefresh());
}

async function cancelAppointment(): Promise<void> {
  await press('Edit');
  await press('Cancel');
}

const NOT_REFRESHED = /^We couldn’t refresh this page/;

test.each([
  ['Home', 'a press', 'You are booked', cancelAppointment, 'Please try cancelling again!'],
  ['Home', 'a pull', 'You are booked', pullDown, NOT_REFRESHED],
  ['HabitHome', 'a press', 'I took them', () => press('I took them'), /^We got no answer/],
  ['HabitHome', 'a pull', 'I took them', pullDown, NOT_REFRESHED],
])('%s stays after %s without a connection, and says what failed', async (page, _, content, lose, failure) => {
  const app = await mountApp({ customer: MEERA });
  await openScreen(page);
  await screen.findByText(content);
  app.standIn.faults.set({ path: '/portal/*', kind: 'dropped' });
  await lose();
  await app.until(() => screen.getByText(failure));
  await app.pass(15_000);
  expect(screen.getByText(content)).toBeVisible();
});
