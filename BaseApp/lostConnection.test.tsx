import { fireEvent, screen } from '@testing-library/react-native';
import { mountApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';

import { MEERA } from '../backend/data/people.ts';

/**
 * Takes the first match, since the same text may be on the screen more than once.
 */
const press = async (text: string) => fireEvent.press((await screen.findAllByText(text))[0]!);

async function cancelAppointment(): Promise<void> {
  await press('Edit');
  await press('Cancel');
}

test.each([
  ['Home', 'You are booked', cancelAppointment, 'Please try cancelling again!'],
  ['HabitHome', 'I took them', () => press('I took them'), /^We got no answer/],
])('%s stays after a press without a connection, and says what failed', async (page, content, lose, failure) => {
  const app = await mountApp({ customer: MEERA });
  await openScreen(page);
  await screen.findByText(content);
  // Set only once the content is there, so the page loads normally and just the press meets the
  // lost connection.
  app.standIn.faults.set({ path: '/portal/*', kind: 'dropped' });
  await lose();
  await app.until(() => screen.getByText(failure));
  // Leaves time for anything that follows the failure and might replace the page.
  await app.pass(15_000);
  expect(screen.getByText(content)).toBeVisible();
});

test.each([
  ['MyProfileAddress', {}, 'Try again', 'Add New Address'],
  ['ProductPage', { urlKey: 'onion-shampoo' }, 'Try again', 'Onion Shampoo'],
  ['Cart', {}, 'Refresh', 'Missing Cart Items?'],
])('%s opened without a connection says so, and loads on another try', async (page, params, retry, content) => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: '/portal/*', kind: 'dropped' });
  await openScreen(page, params);
  await screen.findByText(retry);
  // The connection is back before the press, so the retry itself has to load the page.
  app.standIn.faults.clear();
  await press(retry);
  expect((await screen.findAllByText(content))[0]).toBeVisible();
});

const slotsInSight = () => screen.queryAllByTestId(/^appointment(Date|Time)$/).map(({ props }) => props.children);

test('an appointment that was moved as the connection went shows its new time at the next visit', async () => {
  const app = await mountApp({ customer: MEERA });
  await openScreen('CommsHomePage');
  await fireEvent.press((await screen.findAllByTestId('editAppointmentCta'))[0]!);
  await press('Reschedule Appointment');
  await screen.findAllByTestId('slotChip');
  const before = slotsInSight();
  // Only reading fails: the new time reaches the back end, but the page can't fetch it afterwards.
  app.standIn.faults.set({ path: '/portal/*', method: 'GET', kind: 'failing' });
  await fireEvent.press(screen.getAllByTestId('slotChip')[0]!);
  await press('Reschedule');
  await app.until(() => expect(screen.queryAllByTestId('slotChip')).toHaveLength(0));
  // The chips are gone, yet the old time is still shown, because the fetch of the new one failed.
  await app.until(() => expect(slotsInSight()).toEqual(before));

  app.standIn.faults.clear();
  await openScreen('Cart');
  await openScreen('CommsHomePage');
  // Waits for the full number first. A list still loading would also differ from the old one and
  // let the last check pass too early.
  await app.until(() => expect(slotsInSight()).toHaveLength(before.length));
  expect(slotsInSight()).not.toEqual(before);
});

test.each([
  ['CommsHomePage', {}, 'bannerImage'],
  ['Root', { screen: 'Shop', params: { shopUi: 'B' } }, 'productImage'],
])('a picture of %s that could not be had is asked for again at the next visit: %j', async (page, params, picture) => {
  const app = await mountApp({ customer: MEERA });
  await openScreen(page, params);
  await screen.findAllByTestId(picture);
  const image = () => screen.getAllByTestId(picture)[0]!;
  const { source } = image().props;
  // After three errors in a row the picture shows another source than the one it began with.
  for (let tries = 3; tries > 0; tries -= 1) await fireEvent(image(), 'error', { nativeEvent: { error: 'offline' } });
  expect(image().props.source).not.toEqual(source);
  await openScreen('Cart');
  await openScreen(page, params);
  await app.pass(1000);
  // The original source is back, so the earlier failures aren't held against it on a new visit.
  expect(image().props.source).toEqual(source);
});
