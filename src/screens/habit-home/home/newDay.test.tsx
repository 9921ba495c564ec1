import { act, fireEvent, screen } from '@testing-library/react-native';
import { mountApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';
import { AppState, type AppStateStatus } from 'react-native';

import { MEERA } from '../../../../backend/data/people.ts';

const listeners = new Set<(state: AppStateStatus) => void>();
const turn = (state: AppStateStatus) => act(async () => listeners.forEach((listener) => listener(state)));

beforeEach(() => {
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  });
});

test('the tasks of yesterday give way when the app comes back in the morning', async () => {
  const app = await mountApp({ customer: MEERA });
  jest.setSystemTime(new Date().setHours(22));
  await openScreen('HabitHome');
  await fireEvent.press(await screen.findByText('I took them'));
  await screen.findByText('5 tasks pending');
  await turn('background');
  jest.setSystemTime(Date.now() + 9 * 60 * 60 * 1000);
  await turn('active');
  await app.until(() => expect(screen.getByText('6 tasks pending')).toBeVisible());
  expect(screen.getByText('I took them')).toBeVisible();
});
