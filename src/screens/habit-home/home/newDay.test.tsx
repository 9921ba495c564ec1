import { fireEvent, screen } from '@testing-library/react-native';
import { mountApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';

import { MEERA } from '../../../../backend/data/people.ts';

test('the tasks of yesterday give way at midnight, and when the app comes back in the morning', async () => {
  const app = await mountApp({ customer: MEERA });
  jest.setSystemTime(new Date().setHours(23, 58));
  await openScreen('HabitHome');
  await fireEvent.press(await screen.findByText('I took them'));
  await screen.findByText('5 tasks pending');
  await app.pass(3 * 60 * 1000);
  expect(screen.getByText('6 tasks pending')).toBeVisible();

  jest.setSystemTime(new Date().setHours(22));
  await fireEvent.press(screen.getByText('I took them'));
  await screen.findByText('5 tasks pending');
  await app.turn('background');
  jest.setSystemTime(Date.now() + 9 * 60 * 60 * 1000);
  await app.turn('active');
  await app.until(() => expect(screen.getByText('6 tasks pending')).toBeVisible());
  expect(screen.getByText('I took them')).toBeVisible();
});

test('who comes in the morning from a page above another tab finds the tasks of today', async () => {
  const app = await mountApp({ customer: MEERA });
  await openScreen('HabitHome');
  await fireEvent.press(await screen.findByText('I took them'));
  await screen.findByText('5 tasks pending');
  // As a reminder leads there.
  for (const name of ['Home', 'Cart', 'HabitHome']) {
    if (name === 'HabitHome') jest.setSystemTime(Date.now() + 24 * 60 * 60 * 1000);
    await openScreen(name);
    await app.pass(3000);
  }
  expect(screen.getByText('6 tasks pending')).toBeVisible();
});
