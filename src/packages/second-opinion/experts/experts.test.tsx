import { act, fireEvent, screen } from '@testing-library/react-native';
import { mountApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';
import { createStandIn } from '@testing/standIn';

import { navigationRef } from '@/core/navigation/navigationRef';

const mockApp = jest.requireActual<typeof import('zustand')>('zustand').create(() => ({ isInFront: true }));
jest.mock('@/utils/useIsAppInFront', () => ({ useIsAppInFront: () => mockApp().isInFront }));

const setInFront = (isInFront: boolean) => act(async () => mockApp.setState({ isInFront }));

async function openExperts() {
  const app = await mountApp();
  await open('SecondOpinion', { screen: 'experts' });
  await screen.findByText('Dr. Ananya Rao');
  return { ...app, asked: () => app.standIn.requests.filter(({ path }) => path === '/so/experts').length };
}

test('the tab follows a status within ten seconds, and a failure keeps its list', async () => {
  const app = await openExperts();
  app.standIn.faults.set({ path: '/so/experts', kind: 'failing', times: 1 });
  await app.pass(10_100);
  expect(app.asked()).toBe(2);
  expect(screen.getAllByText('Online')).toHaveLength(3);

  app.standIn.setExpertStatus(7001, 'BUSY');
  await app.pass(10_100);
  expect(screen.getAllByText('Online')).toHaveLength(2);
  expect(screen.getAllByTestId('expertCard')[0]).toHaveTextContent(/Busy/);
});

test('a pull asks at once, and shows no indicator beside that of the first load', async () => {
  const app = await openExperts();
  app.standIn.faults.set({ path: '/so/experts', kind: 'slow', delay: 3000, times: 1 });
  const { props } = screen.getByTestId('expertList').props.refreshControl;
  await act(async () => props.onRefresh());
  expect([app.asked(), screen.getByTestId('expertList').props.refreshControl.props.refreshing]).toEqual([2, false]);
});

test.each([
  [
    'another tab',
    () => fireEvent.press(screen.getByText('Questions')),
    () => fireEvent.press(screen.getByText('Experts')),
  ],
  ['another screen', () => open('SOBookmarks'), () => act(async () => navigationRef.goBack())],
  ['the background', () => setInFront(false), () => setInFront(true)],
])('behind %s nothing is asked, and at once on return', async (_, leave, comeBack) => {
  const app = await openExperts();
  await leave();
  await app.pass(30_000);
  expect(app.asked()).toBe(1);
  await comeBack();
  await app.pass(100);
  expect(app.asked()).toBe(2);
});

test('without a first answer the tab is an empty list, which the next one fills', async () => {
  const app = await mountApp();
  app.standIn.faults.set({ path: '/so/experts', kind: 'failing', times: 1 });
  await open('SecondOpinion', { screen: 'experts' });
  const list = await screen.findByTestId('expertList');
  await app.pass(5000);
  expect(list).toHaveTextContent('');
  expect(list.props.refreshControl.props.refreshing).toBe(false);
  await app.pass(5000);
  expect(await screen.findByText('Dr. Ananya Rao')).toBeOnTheScreen();
});

test('a category without a first answer, which nothing would fill, can be tried again', async () => {
  const app = await mountApp();
  app.standIn.faults.set({ path: '/so/experts', kind: 'failing', times: 1 });
  await open('SODoctorCategoryList', { category: 'ayurveda' });
  await fireEvent.press(await screen.findByText('Try again'));
  expect(await screen.findByText('Dr. Leela Nair')).toBeOnTheScreen();
});

test('a link’s category narrows the tab for one visit, which lasts while other screens lie above', async () => {
  const app = await mountApp({ standIn: createStandIn('YL') });
  const isNarrowed = () =>
    app.standIn.requests.findLast(({ path }) => path === '/so/experts')?.url.includes('ayurveda');
  const params = { screen: 'experts', category: 'ayurveda' };
  await act(async () => navigationRef.navigate('Root', { screen: 'SecondOpinion', params }));
  await screen.findByText('Dr. Leela Nair');
  for (const tab of ['Questions', 'Experts']) await fireEvent.press(screen.getByRole('tab', { name: tab }));
  await open('SOBookmarks');
  await act(async () => navigationRef.goBack());
  await app.pass(11_000);
  expect(isNarrowed()).toBe(true);

  await fireEvent.press(screen.getByText('Home'));
  await fireEvent.press(screen.getByText('Doctors'));
  await app.pass(1000);
  expect(isNarrowed()).toBe(false);
});

test('a grid item opens its category, which asks only once; a card there opens the profile', async () => {
  const app = await openExperts();
  await fireEvent.press(screen.getByLabelText('Ayurveda'));
  await screen.findByText('Ayurveda experts');
  await app.pass(30_000);
  expect(app.asked()).toBe(2);

  app.standIn.faults.set({ path: '/so/experts/7006', kind: 'failing', times: 1 });
  await fireEvent.press(screen.getByText('Dr. Leela Nair'));
  const retry = await screen.findByText('Try again');
  expect(screen.getAllByLabelText('Back')).toHaveLength(1);
  await fireEvent.press(retry);
  await screen.findByText('Can speak in');
  expect(screen.queryByText('Specialities')).toBeNull();
});
