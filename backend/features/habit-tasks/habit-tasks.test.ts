import { createBackend } from '../../app.ts';
import { MEERA, ONE_TIME_PASSWORD, ROHAN } from '../../data/people.ts';
import { REWARD, TASK_IDS } from '../../habits/routines.ts';

async function visit(person?: { phoneNumber: string }) {
  const { fetch } = createBackend({ brand: 'RV' });
  let token = '';
  const send = (path: string, body?: object) => {
    const headers = { 'content-type': 'application/json', tljwt: token };
    const init = body ? { method: 'POST', headers, body: JSON.stringify(body) } : { headers };
    return fetch(new Request(`http://stand.in/portal/${path}`, init));
  };
  if (person) {
    await send('auth/send-otp', person);
    token = (await send('auth/V2/verify-otp', { ...person, otp: ONE_TIME_PASSWORD })).headers.get('tljwt') ?? '';
  }
  return async (path: string, body?: object) => (await send(path, body)).json();
}

test.each([
  ['a guest', undefined, TASK_IDS.plain, 401],
  ['somebody who has never ordered', ROHAN, TASK_IDS.plain, 404],
  ['a missed task', MEERA, TASK_IDS.missed, 404],
  ['a task without its option', MEERA, TASK_IDS.option, 400],
  ['a task without its photos', MEERA, TASK_IDS.upload, 400],
])('%s is refused', async (_, person, taskId, errorCode) => {
  const ask = await visit(person);
  expect(await ask('growth/task', { taskId })).toMatchObject({ errorCode });
});

test('the reward opens after two finished tasks, and is paid once', async () => {
  const ask = await visit(MEERA);
  const steps = [
    ['task', 'plain', true],
    ['task', 'plain', false],
    ['task', 'countDown', true],
    ['reward', 'reward', false],
    ['task', 'video', true],
    ['reward', 'reward', true],
    ['reward', 'reward', false],
  ] as const;
  for (const [path, kind, status] of steps) {
    expect(await ask(`growth/${path}`, { taskId: TASK_IDS[kind] })).toMatchObject({ status });
  }
  expect((await ask('wallet/display-wallet-points')).data.balance).toBe(MEERA.walletPoints + REWARD);
});

test('the configuration holds a saved reminder for seven days', async () => {
  const ask = await visit(MEERA);
  const [taskId, at] = [TASK_IDS.countDown, Date.now() + 3_600_000];
  const reminder = { taskId, active: true, time: new Date(at).toISOString() };
  const { reminders } = (await ask('growth/reminder', { habit: { reminder } })).data;
  const days: Record<number, object>[] = Object.values((await ask('growth/config')).data);
  expect(new Set(days.flatMap((day) => day[taskId] ?? []))).toEqual(new Set(reminders));
  expect([reminders.length, reminders[0].timeStamp]).toEqual([7, at]);
});
