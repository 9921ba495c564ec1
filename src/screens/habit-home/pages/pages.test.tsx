import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInAnswering } from '@testing/answering';
import { propertiesOf } from '@testing/events';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';

import { navigationRef } from '@/core/navigation/navigationRef';
import { refetchPageInFront } from '@/session/changes';

import { MEERA } from '../../../../backend/data/people.ts';

const SORRY = 'Sorry, Something went wrong!';

const press = async (text: string) => fireEvent.press(await screen.findByText(text));
/**
 * Counts failed and unanswered requests too, from the mounting of the app on.
 */
const asked = ({ standIn }: MountedApp, path: string) =>
  standIn.requests.filter((it) => it.path === `/portal/${path}`).length;
const mountWith = (records: Record<string, unknown>) =>
  mountApp({ customer: MEERA, standIn: standInAnswering(records) });
const widget = (type: string, props: object) => ({ type, data: { props } });

// The last column is the label of the error view's own way back. The locker's error view has none,
// so that page is left through the navigator.
test.each([
  ['HabitSummaryPage', 'growth/summary', 'Back'],
  ['HabitViewLogs', 'growth/logs', 'Back'],
  ['Locker', 'growth/get-locker', undefined],
])(
  '%s: a failure or an empty record ends the page until it is left, and only one that shows is reported',
  async (...page) => {
    const [route, path, backControl] = page;
    // The test changes this object after mounting, so that the next visit gets another answer.
    const records: Record<string, unknown> = { [path]: {} };
    const app = await mountWith(records);
    // Tells whether the error text is on screen two seconds after the page was opened.
    async function visit(): Promise<boolean> {
      await open(route);
      await app.pass(2000);
      return screen.queryByText(SORRY) !== null;
    }
    const leave = () => act(async () => navigationRef.goBack());
    expect(await visit()).toBe(true);
    await leave();
    // A record with nothing but its event is enough for a page without the error text.
    records[path] = { analyticsData: { eventName: 'Viewed', eventData: { day: 3 } } };
    expect(await visit()).toBe(false);
    await leave();

    app.standIn.faults.set({ path: `/portal/${path}`, kind: 'failing', times: 1 });
    expect(await visit()).toBe(true);
    // Neither a refetch nor a minute's wait may send another request once the page has ended:
    // three visits, three requests.
    await act(() => refetchPageInFront());
    await app.pass(60_000);
    expect([asked(app, path), screen.queryByText('Try again')]).toEqual([3, null]);
    screen.getByText(SORRY);
    // Of the three visits only the second showed a page, hence a single event.
    expect(await propertiesOf('Viewed')).toEqual([{ day: 3 }]);
    if (backControl) await fireEvent.press(screen.getByLabelText(backControl));
    else await leave();
    expect(app.stack()).toEqual(['Root']);
  },
);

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
  // Both the link and the widget's button lead to the logs, and each round ends back on the
  // summary.
  for (const way of ['View logs', 'See all']) {
    await screen.findByText('So far');
    await press(way);
    await screen.findByText('Nothing yet');
    await act(async () => navigationRef.goBack());
  }
  // Returning twice costs no request, because the record is still of the same day.
  expect(asked(app, 'growth/summary')).toBe(1);
});

test('a locker without widgets shows the texts that the back end has for it', async () => {
  await mountWith({ 'growth/get-locker': { errorState: { title: 'Your locker opens tomorrow' } } });
  await open('Locker');
  expect(await screen.findByText('Your locker opens tomorrow')).toBeVisible();
});

const reward = { title: 'You won', image: 'https://images.example/coin.png', icon: 'https://images.example/x.png' };
const opensReward = { firstAction: { action: 'OPEN_MODAL', actionData: reward } };

/**
 * Opens the reward and closes it again, which makes the page reload.
 */
async function collect(): Promise<void> {
  await press('Open');
  await screen.findByText('You won');
  await fireEvent.press(screen.getByLabelText('Close'));
}
/**
 * Calls the handler directly in place of a gesture, on the last element in the tree that has a
 * refresh control.
 */
async function pull(): Promise<void> {
  const [list] = screen.container.queryAll(({ props }) => Boolean(props.refreshControl)).slice(-1);
  await act(async () => list!.props.refreshControl.props.onRefresh());
}
const summary = {
  summaryPage: [widget('REWARD_COLLECT', { button: { text: 'Open', isEnable: true }, ...opensReward })],
};
/**
 * Both records label their button 'Open', so the same steps work for either page.
 */
const locker = { pageData: [widget('LOG_BUTTON', { text: 'Open', ...opensReward })] };

// The last column is the text that remains when the reload never gets an answer: the locker keeps
// its widgets after a reward, but not after a pull.
test.each([
  ['HabitSummaryPage', 'growth/summary', summary, collect, SORRY],
  ['Locker', 'growth/get-locker', locker, collect, 'Open'],
  ['Locker', 'growth/get-locker', locker, pull, SORRY],
])('%s waits for a reload behind its skeleton, some seconds at most', async (route, path, record, reload, end) => {
  const app = await mountWith({ [path]: record });
  await open(route);
  await screen.findByText('Open');
  // Set only after the first load, so just the reload stays unanswered.
  app.standIn.faults.set({ path: `/portal/${path}`, kind: 'silent' });
  await reload();
  await app.pass(2000);
  expect([asked(app, path), screen.queryByText('Open')]).toEqual([2, null]);
  screen.getByTestId('habit-skeleton');
  // Nine seconds after the reload began the old widgets are back, though no answer has come.
  await app.pass(7000);
  screen.getByText('Open');
  await app.pass(60_000);
  screen.getByText(end);
});

test('a locker that came with its route asks for nothing', async () => {
  const app = await mountApp({ customer: MEERA });
  await open('Locker', { data: locker });
  await screen.findByText('Open');
  expect(asked(app, 'growth/get-locker')).toBe(0);
});

test('the log button is ready again after a failure, sends once, leaves the page as it is, and ends its confetti', async () => {
  const app = await mountApp({ customer: MEERA });
  await open('Locker');
  app.standIn.faults.set({ path: '/portal/growth/log-day', kind: 'failing', times: 1 });
  await press('Log my day');
  await app.pass(1000);
  // The failed call must not count as a success, so there is no confetti and the button can be
  // pressed again.
  expect(screen.queryByTestId('confetti')).toBeNull();

  const before = asked(app, 'growth/get-locker');
  // The delay keeps the first call under way while the second press arrives.
  app.standIn.faults.set({ path: '/portal/growth/log-day', kind: 'slow', delay: 500 });
  const button = screen.getByRole('button', { name: 'Log my day' });
  await fireEvent.press(button);
  await fireEvent.press(button);
  await screen.findByTestId('confetti');
  expect(screen.getByRole('button', { name: 'Logged for today' })).toBeDisabled();
  await app.pass(3500);
  // The two calls are the failed one and one success, so the double press sent only one. The
  // unchanged locker count shows that logging didn't reload the page.
  expect([asked(app, 'growth/log-day'), asked(app, 'growth/get-locker')]).toEqual([2, before]);
  expect(screen.queryByTestId('confetti')).toBeNull();
});
