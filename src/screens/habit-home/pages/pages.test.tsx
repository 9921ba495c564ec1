import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInAnswering } from '@testing/answering';
import { propertiesOf } from '@testing/events';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';

import { navigationRef } from '@/core/navigation/navigationRef';

import { MEERA } from '../../../../backend/data/people.ts';

const SORRY = 'Sorry, Something went wrong!';

const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const asked = ({ standIn }: MountedApp, path: string) =>
  standIn.requests.filter((it) => it.path === `/portal/${path}`).length;
const mountWith = (records: Record<string, unknown>) =>
  mountApp({ customer: MEERA, standIn: standInAnswering(records) });
const widget = (type: string, props: object) => ({ type, data: { props } });

describe.each([
  ['HabitSummaryPage', 'growth/summary'],
  ['HabitViewLogs', 'growth/logs'],
  ['Locker', 'growth/get-locker'],
])('%s', (route, path) => {
  test('shows the error view after a failure and for an empty record, reports only a page that shows, and tries again', async () => {
    const records: Record<string, unknown> = { [path]: {} };
    const app = await mountWith(records);
    async function visit(): Promise<boolean> {
      await open(route);
      await app.pass(2000);
      const hasFailed = screen.queryByText(SORRY) !== null;
      await act(async () => navigationRef.goBack());
      return hasFailed;
    }
    expect(await visit()).toBe(true);
    records[path] = { analyticsData: { eventName: 'Viewed', eventData: { day: 3 } } };
    expect(await visit()).toBe(false);
    app.standIn.faults.set({ path: `/portal/${path}`, kind: 'failing' });
    expect(await visit()).toBe(true);
    expect(await propertiesOf('Viewed')).toEqual([{ day: 3 }]);

    await open(route);
    await screen.findByText(SORRY);
    app.standIn.faults.clear();
    await press('Try again');
    await app.until(() => expect(screen.queryByText(SORRY)).toBeNull());
  });
});

test.each(['HabitSummaryPage', 'HabitViewLogs'])('%s can be left while it loads', async (route) => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: '/portal/growth/*', kind: 'silent' });
  await open(route);
  await fireEvent.press(await screen.findByLabelText('Back'));
  await app.until(() => expect(app.stack()).toEqual(['Root']));
});

test('a summary without a banner has the top bar, and is not asked again on the way back from the logs', async () => {
  const toLogs = { action: 'APP_NAV', actionData: { path: 'HabitViewLogs' } };
  const app = await mountWith({
    'growth/summary': {
      title: 'So far',
      banner: {},
      summaryPage: [widget('SHOW_MORE', { endText: 'See all', endTextActions: toLogs })],
      viewLogs: { text: 'View logs', ...toLogs },
    },
    'growth/logs': { list: [], emptyState: { title: 'Nothing yet' } },
  });
  await open('HabitSummaryPage');
  for (const way of ['View logs', 'See all']) {
    await screen.findByText('So far');
    await press(way);
    await screen.findByText('Nothing yet');
    await act(async () => navigationRef.goBack());
  }
  expect(asked(app, 'growth/summary')).toBe(1);
});

test('a locker without widgets shows the texts that the back end has for it', async () => {
  await mountWith({ 'growth/get-locker': { errorState: { title: 'Your locker opens tomorrow' } } });
  await open('Locker');
  expect(await screen.findByText('Your locker opens tomorrow')).toBeVisible();
});

test("a locker that came with its route asks nothing, and keeps its page when a reward's reload fails", async () => {
  const app = await mountApp({ customer: MEERA });
  const reward = { title: 'You won', image: 'https://images.example/coin.png', icon: 'https://images.example/x.png' };
  const button = widget('LOG_BUTTON', { text: 'Open', firstAction: { action: 'OPEN_MODAL', actionData: reward } });
  await open('Locker', { data: { pageData: [button] } });
  await press('Open');
  await screen.findByText('You won');
  expect(asked(app, 'growth/get-locker')).toBe(0);

  const walletAsked = asked(app, 'wallet/display-wallet-points');
  app.standIn.faults.set({ path: '/portal/growth/get-locker', kind: 'failing' });
  await fireEvent.press(screen.getByLabelText('Close'));
  await app.until(() => expect(asked(app, 'growth/get-locker')).toBe(1));
  await screen.findByText('Open');
  expect(asked(app, 'wallet/display-wallet-points')).toBe(walletAsked + 1);
});

test('the log button is ready again after a failure, sends once, has the locker count the log, and ends its confetti', async () => {
  const app = await mountApp({ customer: MEERA });
  await open('Locker');
  app.standIn.faults.set({ path: '/portal/growth/log-day', kind: 'failing', times: 1 });
  await press('Log my day');
  await app.pass(1000);
  expect(screen.queryByTestId('confetti')).toBeNull();

  app.standIn.faults.set({ path: '/portal/growth/log-day', kind: 'slow', delay: 500 });
  const button = screen.getByRole('button', { name: 'Log my day' });
  await fireEvent.press(button);
  await fireEvent.press(button);
  await screen.findByTestId('confetti');
  expect(screen.getByRole('button', { name: 'Logged for today' })).toBeDisabled();
  expect(asked(app, 'growth/log-day')).toBe(2);
  // Two earlier logs, and this one.
  await screen.findByText('3');
  await app.pass(3500);
  expect(screen.queryByTestId('confetti')).toBeNull();
});
