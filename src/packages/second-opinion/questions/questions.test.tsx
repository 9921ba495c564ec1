import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { standInAnswering } from '@testing/answering';
import { propertiesOf } from '@testing/events';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';
import * as phone from 'expo-network';

import { navigationRef } from '@/core/navigation/navigationRef';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';

import { MEERA } from '../../../../backend/data/people.ts';
import { useQuestionFiltersStore } from '../shell/stores/useQuestionFiltersStore';

const mockDrawn = jest.fn();
jest.mock('./card/Question', () => {
  const { Question } = jest.requireActual('./card/Question');
  return {
    Question: (props: { question: { id: number } }) => {
      mockDrawn(props.question.id);
      return <Question {...props} />;
    },
  };
});

const FIRST = 'What can I do about hair fall after a shower?';
const SEARCH = 'Search what others have asked';
const sent = ({ standIn }: MountedApp, wanted: string) => standIn.requests.filter(({ path }) => path === wanted);
const list = () => screen.getByTestId('questionListing');

async function openFeed(options?: Parameters<typeof mountApp>[0]) {
  const app = await mountApp(options);
  await open('SecondOpinion');
  await screen.findByText(FIRST);
  return app;
}

test('a like draws only its own card again, and taking it back is sent too', async () => {
  const app = await openFeed({ customer: MEERA });
  await app.pass(1000);
  mockDrawn.mockClear();
  await fireEvent.press(screen.getByLabelText('Like question, 4 likes'));
  expect(mockDrawn.mock.calls).toEqual([[101]]);

  await fireEvent.press(screen.getByLabelText('Unlike question, 5 likes'));
  const like = { id: 101, type: 1 };
  await app.until(() =>
    expect(sent(app, '/so/likes').map(({ body }) => body)).toEqual([
      { ...like, isLiked: true },
      { ...like, isLiked: false },
    ]),
  );
  expect(await ProtectedStorageAsync.getItem('LIKED_QUESTIONS')).toBe('{"101":false}');
});

test('a guest’s like is taken; to ask a question they log in first', async () => {
  const app = await openFeed();
  await fireEvent.press(screen.getByLabelText('Like question, 4 likes'));
  await app.pass(1000);
  expect(sent(app, '/so/likes')).toHaveLength(1);
  screen.getByLabelText('Unlike question, 5 likes');

  await fireEvent.press(screen.getByText('Ask Question'));
  const [target, navigationRouteParams] = ['SOAskAQuestion', { source: 'AskAQuestionFab' }];
  expect(navigationRef.getRootState()?.routes.at(-1)).toMatchObject({
    name: 'Auth',
    params: { loginNavigationRoute: target, signUpNavigationRoute: target, navigationRouteParams },
  });
});

test.each([
  ['turns back without a connection', false, 'Like question, 4 likes'],
  ['stays when only its answer was lost', true, 'Unlike question, 5 likes'],
])('a like %s', async (_, isConnected, heart) => {
  jest.spyOn(phone, 'getNetworkStateAsync').mockResolvedValue({ isConnected });
  const app = await openFeed({ customer: MEERA });
  app.standIn.faults.set({ path: '/so/likes', kind: isConnected ? 'lost' : 'dropped' });
  await fireEvent.press(screen.getByLabelText('Like question, 4 likes'));
  await app.pass(1000);
  expect(screen.getByLabelText(heart)).toBeOnTheScreen();
});

test('the feed shows each banner, also without an id of its own, and no card for what it doesn’t know', async () => {
  const banner = { label: 'Talk to a doctor', imageLink: 'https://example.com/banner.png' };
  const questions = [
    { id: 7, title: FIRST },
    { id: 7, type: 'banner', banner },
    { type: 'banner', banner },
    { id: 8, type: 'poll', poll: {} },
  ];
  await openFeed({ standIn: standInAnswering({ '/so/questions': { questions, pages: 1 } }) });
  expect(screen.getAllByLabelText(banner.label)).toHaveLength(2);
  expect(screen.getAllByTestId('questionCard')).toHaveLength(1);
});

test('a refresh starts again at the first page; one that fails keeps the list and says so', async () => {
  const app = await openFeed();
  const pull = () => act(async () => list().props.onRefresh());
  await fireEvent(list(), 'endReached');
  await app.until(() => expect(list().props.data).toHaveLength(21));

  app.standIn.faults.set({ path: '/so/questions', kind: 'failing', times: 1 });
  await pull();
  await screen.findByText('Could not refresh. Please try again.');
  expect(list().props.data).toHaveLength(21);
  await pull();
  await app.until(() => expect(list().props.data).toHaveLength(11));
  expect(sent(app, '/so/questions').map(({ url }) => url.at(-1))).toEqual(['1', '2', '1', '1']);
});

test.each([
  [
    'another tab',
    () => fireEvent.press(screen.getByText('Experts')),
    () => fireEvent.press(screen.getByText('Questions')),
  ],
  ['another screen', () => open('SOBookmarks'), () => act(async () => navigationRef.goBack())],
])('a feed that has failed shows only why, and is asked for again after %s', async (_, leave, comeBack) => {
  const app = await openFeed();
  app.standIn.faults.set({ path: '/so/questions', kind: 'failing', times: 1 });
  await act(async () => useQuestionFiltersStore.getState().setFilters({ category: 'sleep', status: '' }));
  await screen.findByText(/^Something went wrong/);
  for (const text of ['Sleep', SEARCH, 'Try again', 'Ask Question']) expect(screen.queryByText(text)).toBeNull();
  await leave();
  await comeBack();
  await screen.findByText('What can I do about loud snoring?');
  expect(sent(app, '/so/questions').at(-1)?.url).toMatch(/\?category=sleep&page=1$/);
});

test('an empty feed shows its filters and the search, and nothing below', async () => {
  await mountApp({ standIn: standInAnswering({ '/so/questions': { questions: [], pages: 0 } }) });
  await open('SecondOpinion');
  await screen.findByText(SEARCH);
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  for (const text of [/No questions/, 'Try again', 'Ask Question']) expect(screen.queryByText(text)).toBeNull();
});

test('a bookmark that is taken off stays in the list, without its mark, and the list is asked for and viewed anew', async () => {
  await ProtectedStorageAsync.setItem('BOOKMARKED_QUESTIONS', { 101: true, 105: false });
  const app = await mountApp();
  await open('SOBookmarks');
  await fireEvent.press(await screen.findByLabelText('Remove bookmark'));
  await app.pass(1000);
  expect(screen.getAllByLabelText('Bookmark')).toHaveLength(2);
  const asked = expect.stringMatching(/ids=101(,|%2C)105$/);
  expect(sent(app, '/so/bookmarks').map(({ url }) => url)).toEqual([asked, asked]);
  expect(await propertiesOf('My Bookmarks Viewed-SO (LUMO)')).toHaveLength(2);
});

test('whoever has asked nothing is told so, also by null, and can pull for more', async () => {
  const app = await mountApp({
    customer: MEERA,
    standIn: standInAnswering({ '/so/questions/mine': { questions: null, pages: 0 } }),
  });
  await open('SOMyQuestions');
  expect(await screen.findByText('Get Expert Opinion')).toBeVisible();
  await act(async () => list().props.onRefresh());
  expect(sent(app, '/so/questions/mine')).toHaveLength(2);
});

test('after a pull that was answered too late for its screen, the next visit asks again', async () => {
  const app = await mountApp({ customer: MEERA });
  await open('SOMyQuestions');
  await app.until(list);
  app.standIn.faults.set({ path: '/so/questions/mine', kind: 'slow', times: 1 });
  await act(async () => void list().props.onRefresh());
  await act(async () => navigationRef.goBack());
  await app.pass(5000);
  await open('SOMyQuestions');
  await app.until(list);
  expect(sent(app, '/so/questions/mine')).toHaveLength(3);
});

test('own questions that could not be loaded leave the empty list, and say why', async () => {
  const { standIn } = await mountApp({ customer: MEERA });
  standIn.faults.set({ path: '/so/questions/mine', kind: 'failing' });
  await open('SOMyQuestions');
  await screen.findByText(/^Something went wrong/);
  for (const text of ['Nothing here...', 'Get Expert Opinion']) expect(screen.getByText(text)).toBeVisible();
});

test('bookmarks are never called empty that failed to load', async () => {
  await ProtectedStorageAsync.setItem('BOOKMARKED_QUESTIONS', { 101: true });
  const { standIn } = await mountApp({ customer: MEERA });
  standIn.faults.set({ path: '/so/bookmarks', kind: 'failing', times: 1 });
  await open('SOBookmarks');
  const retry = await screen.findByText('Try again');
  expect(screen.queryByText('Nothing here...')).toBeNull();
  await fireEvent.press(retry);
  await screen.findByText(FIRST);
});
