import { deepEqual, equal, ok } from 'node:assert/strict';

import { MEERA } from '../../../backend/data/people.ts';
import { REWARD, TASK_IDS, type TaskKind } from '../../../backend/habits/routines.ts';
import { type Customer, journey } from '../../journey.ts';
import { pressTwice } from '../../paying.ts';
import { scrollTo } from '../../scrolling.ts';

/** Opens the day's tasks, and returns what the app posts to each of the habits' addresses. */
async function arrive({ goTo, logIn, open, page, see }: Customer) {
  const posts: Record<string, unknown[]> = { task: [], reward: [], reminder: [] };
  page.on('request', (request) => {
    const address = /growth\/(\w+)$/.exec(request.url())?.[1] ?? '';
    if (request.method() === 'POST') posts[address]?.push(request.postDataJSON());
  });
  await open('ZV');
  await logIn(MEERA.phoneNumber);
  await goTo('HabitHome');
  await see('How was it?');
  return posts;
}

const card = ({ page }: Customer, kind: TaskKind) =>
  page.getByTestId('habitTaskCardList').getByTestId(`habitTask-${TASK_IDS[kind]}`).filter({ visible: true });

const sheetsAreGone = ({ page }: Customer) => page.waitForFunction(() => !document.querySelector('[aria-modal]'));

journey('habit tasks: two tasks open the reward, which fails twice and is then collected once', async (customer) => {
  const { backend, goTo, page, see, tap } = customer;
  const posts = await arrive(customer);
  const { faults } = await backend('ZV');

  /** The button is pressed against a back end that refuses, and against one that is down. */
  async function failTwice(path: string, kind: TaskKind, label: string): Promise<void> {
    const failures = [
      ['failing', 'Something went wrong. Please try again later.'],
      ['dropped', "We got no answer. Please check whether it's done before you try again."],
    ] as const;
    for (const [fault, message] of failures) {
      faults.set({ path: `/portal/growth/${path}`, method: 'POST', kind: fault });
      await card(customer, kind).getByLabel(label).click();
      await see(message);
      await card(customer, kind).getByText(label, { exact: true }).waitFor();
    }
    faults.clear();
  }

  await tap('How was it?');
  await tap('Good');
  await tap('Save');
  await card(customer, 'option').getByText('Done').waitFor();
  await see('17%');
  deepEqual(posts.task, [{ taskId: TASK_IDS.option, selectedOption: 'good' }]);

  await failTwice('task', 'plain', 'I took them');
  await see('5 tasks pending');
  await tap('I took them');
  await see(`Your ${REWARD} points are ready`);

  await failTwice('reward', 'reward', 'Collect');
  posts.reward = [];
  await pressTwice(card(customer, 'reward').getByLabel('Collect'));
  await see('Well done!');
  const [wallet] = await Promise.all([page.waitForResponse('**/wallet/display-wallet-points*'), tap('Great')]);
  equal((await wallet.json()).data.balance, MEERA.walletPoints + REWARD);
  await see(`You earned ${REWARD} points`);
  equal(posts.reward.length, 1);

  await goTo('Home');
  await see('Hi Meera');
  await scrollTo(page, 'Two quick wins');
  for (const kind of ['option', 'plain'] as const) await card(customer, kind).getByText('Done').waitFor();
});

journey(
  'habit tasks: reminders need the permission, follow their switches and leave with the customer',
  async (customer) => {
    const { goTo, logOut, page, see, tap } = customer;
    const { reminder: saves = [] } = await arrive(customer);
    const switchOf = (kind: TaskKind, checked: boolean) => card(customer, kind).getByRole('switch', { checked });
    const allow = (isAllowed: boolean) => page.evaluate((answer) => testBridge.reminders.setAllowed(answer), isAllowed);
    const scheduleHolds = (count: number) =>
      page.waitForFunction((wanted) => testBridge.reminders.scheduled().length === wanted, count);
    async function closePermissionSheet(): Promise<void> {
      await see('Notifications are off');
      await page.getByLabel('Close', { exact: true }).last().click();
      await page.getByText('Notifications are off').waitFor({ state: 'detached' });
    }

    await allow(false);
    await switchOf('option', false).click();
    await closePermissionSheet();

    await allow(true);
    await switchOf('countDown', false).click();
    await see('Set a reminder');
    await allow(false);
    for (const checked of [true, false]) {
      await page.getByRole('switch', { name: 'Allow notifications', checked }).click();
    }
    await closePermissionSheet();
    await tap('Close');
    await sheetsAreGone(customer);
    await switchOf('countDown', false).waitFor();
    deepEqual(saves, []);

    await allow(true);
    await switchOf('option', false).click();
    await scheduleHolds(7);
    await switchOf('option', true).click();
    await scheduleHolds(0);
    deepEqual(
      saves,
      [true, false].map((active) => ({ habit: { reminder: { taskId: TASK_IDS.option, active } } })),
    );

    await switchOf('countDown', false).click();
    await tap('Set reminder');
    await scheduleHolds(7);
    await card(customer, 'countDown')
      .getByText(/^\d+:\d\d\s[AP]M$/)
      .waitFor();
    const [next] = await page.evaluate(() => testBridge.reminders.scheduled());
    ok(next);
    const time = new Date(next.at).toISOString();
    deepEqual(saves.at(-1), {
      habit: { reminder: { taskId: TASK_IDS.countDown, time, active: true, fromToggle: true } },
    });

    await goTo('Home');
    await see('Hi Meera');
    await page.evaluate((id) => testBridge.reminders.press(id), next.id);
    await switchOf('countDown', true).waitFor();

    await logOut();
    await scheduleHolds(0);
  },
);
