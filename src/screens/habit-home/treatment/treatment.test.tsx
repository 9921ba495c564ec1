import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInAnswering } from '@testing/answering';
import { takeEvents } from '@testing/events';
import { mountApp, type MountedApp } from '@testing/mountApp';

import { API_URL } from '@/config/apiUrl';
import { navigationRef } from '@/core/navigation/navigationRef';
import { refetchPageInFront } from '@/session/changes';

import { MEERA } from '../../../../backend/data/people.ts';
import { concernRequest } from './concern';

const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const pills = (path: string) =>
  ['hair', 'skin'].map((id) => ({
    id,
    title: `Pill ${id}`,
    apiConfig: { identifier: id, url: API_URL.GROWTH_LOGS.replace('logs', `${path}/${id}`) },
  }));

/** The events with such a name since the last look. */
async function reported(ending: string) {
  return (await takeEvents()).map(([name]) => name).filter((name) => name.endsWith(ending));
}

async function openPlan(widgets: Record<string, object>, failing?: string, otherTabs: readonly object[] = []) {
  const nodes = Object.entries(widgets).map(([type, props]) => ({ type, data: { props } }));
  const plan = { id: 'plan', title: 'Plan', type: 'TreatmentPlan', pageData: { widgets: nodes } };
  const standIn = standInAnswering({ 'growth/home': { tabs: [plan, ...otherTabs] } });
  if (failing) standIn.faults.set({ path: `/portal/growth/${failing}`, kind: 'failing' });
  const app = await mountApp({ customer: MEERA, standIn });
  await act(async () => navigationRef.navigate('HabitHome'));
  return app;
}

async function visitAnew(app: MountedApp): Promise<void> {
  await act(() => navigationRef.navigate('Home'));
  await act(() => navigationRef.navigate('HabitHome'));
  await app.pass(2000);
}

test.each([
  [{ identifier: 'a', url: '/x?y=1' }, {}, { queryKey: 'identifier-a-/x?y=1', url: '/x?y=1', disabled: false }],
  [{ url: '/x?y=1' }, { asWidgets: true }, { queryKey: 'widgets-identifier--/x?y=1', url: '/x?widgetArray=true' }],
  [undefined, { asWidgets: true }, { disabled: true }],
  [{ url: '/x' }, { isHeldBack: true }, { disabled: true }],
  [
    { url: '/x', queryKey: 'k', disabled: false, cacheTime: 5 },
    { isHeldBack: true },
    { queryKey: 'k', disabled: false, cacheTime: 5 },
  ],
])('%j with %j asks %j', (apiConfig, wish, request) => {
  expect(concernRequest({ apiConfig }, wish)).toMatchObject(request);
});

test("a concern's card is laid over the widget's own, which shows where there is none", async () => {
  const own = { treatment: { label: 'Own plan' }, concerns: pills('plan') };
  const app = await openPlan({ TREATMENT_PLAN_TABS: own }, 'plan/skin');
  await screen.findByText('Hair Fall Control Kit');
  await press('Pill skin');
  await screen.findByText('Own plan');

  await press('Pill hair');
  expect(screen.queryByTestId('treatment-skeleton')).toBeNull();
  const buy = screen.getByTestId('treatmentPlanProductBuyTreatmentCta');
  await act(() => Promise.all([fireEvent.press(buy), fireEvent.press(buy)]));
  await app.until(() => expect(app.route()?.name).toBe('Cart'));
  expect(await reported('Reordered')).toHaveLength(2);
  const adds = app.standIn.requests.filter(({ method, path }) => method === 'POST' && path === '/portal/cart/V2');
  expect(adds).toHaveLength(1);
});

test('a card and a list of widgets for one address each get their own form of the answer', async () => {
  const concerns = pills('plan').slice(0, 1);
  const app = await openPlan({ TREATMENT_PLAN_TABS: { concerns }, TREATMENT_PLAN_WIDGETS: { concerns } });
  await app.until(() => expect(screen.getAllByText('Hair Fall Control Kit')).toHaveLength(2));
  expect(screen.queryByText('Pill hair')).toBeNull();
});

test.each(['TREATMENT_PLAN_TABS', 'TREATMENT_PLAN_WIDGETS'])(
  '%s: a plan that fails can be tried again',
  async (type) => {
    const app = await openPlan({ [type]: { concerns: pills('plan') } }, 'plan/hair');
    await screen.findByText('Something went wrong');
    app.standIn.faults.clear();
    await press('Try again');
    expect(await screen.findByText('Hair Fall Control Kit')).toBeOnTheScreen();
  },
);

test("a concern's events run each time its plan comes to show, and its card opens the journey", async () => {
  const app = await openPlan({ TREATMENT_CONCERNS: { data: { concerns: pills('concerns') } } });
  for (const [pill, heading] of [
    ['hair', 'Hair'],
    ['skin', 'Skin'],
    ['hair', 'Hair'],
  ]) {
    await press(`Pill ${pill}`);
    await screen.findByText(`${heading} treatment`);
  }
  await press('Pill hair');
  expect(await reported('Concern Viewed')).toEqual(['Hair', 'Skin', 'Hair'].map((name) => `${name} Concern Viewed`));

  await press('See what each month brings');
  await press('Month 2 and 3');
  expect(await reported('Milestones Viewed')).toHaveLength(1);
  await press('Ask a doctor');
  await app.until(() => expect(app.route()?.name).toBe('SecondOpinion'));
});

test("a concern's events run again after each visit, but not behind another tab", async () => {
  const widgets = { TREATMENT_CONCERNS: { data: { concerns: pills('concerns') } } };
  const app = await openPlan(widgets, undefined, [{ id: 'other', title: 'Other' }]);
  const asked = () => app.standIn.requests.filter(({ path }) => path.includes('concerns/')).length;
  await screen.findByText('Hair treatment');
  await visitAnew(app);
  expect(await reported('Concern Viewed')).toHaveLength(2);

  await press('Other');
  const askedBefore = asked();
  await visitAnew(app);
  expect([await reported('Concern Viewed'), asked()]).toEqual([[], askedBefore]);
  await press('Plan');
  await app.pass(1000);
  expect([await reported('Concern Viewed'), asked()]).toEqual([['Hair Concern Viewed'], askedBefore + 1]);
});

test('a new list makes the first concern active again, in the card of a plan only after a skeleton', async () => {
  const concerns = pills('concerns');
  const widgets = { TREATMENT_CONCERNS: { data: { concerns } }, TREATMENT_PLAN_TABS: { concerns } };
  const app = await openPlan(widgets, undefined, [{ id: 'other', title: 'Other' }]);
  const skinPills = () => screen.queryAllByRole('tab', { name: 'Pill skin', selected: true }).length;
  for (const pill of await screen.findAllByText('Pill skin')) await fireEvent.press(pill);
  await app.pass(1000);
  expect(skinPills()).toBe(2);
  await act(() => refetchPageInFront());
  await app.pass(1000);
  expect(skinPills()).toBe(1);
  await visitAnew(app);
  expect(skinPills()).toBe(0);

  await press('Other');
  concerns.reverse();
  await visitAnew(app);
  await press('Plan');
  expect(skinPills()).toBe(2);
});

test('a concern whose latest fetch has failed says so, and the others can still be chosen', async () => {
  const app = await openPlan({ TREATMENT_CONCERNS: { data: { concerns: pills('concerns') } } });
  await screen.findByText('Hair treatment');
  app.standIn.faults.set({ path: '/portal/growth/concerns/hair', kind: 'failing' });
  await visitAnew(app);
  screen.getByText('Network Failure!');
  await press('Pill skin');
  await screen.findByText('Skin treatment');
  expect(screen.queryByText('Network Failure!')).toBeNull();
});

test('a treatment without products still has its title', async () => {
  await openPlan({ TREATMENT_CONTENT: { data: { treatmentTitle: 'Hair care' } } });
  expect(await screen.findByText('Hair care')).toBeVisible();
});
