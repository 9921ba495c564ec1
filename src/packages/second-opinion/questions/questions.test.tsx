import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInAnswering } from '@testing/answering';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';
import * as phone from 'expo-network';

import { navigationRef } from '@/core/navigation/navigationRef';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';

import { MEERA } from '../../../../backend/data/people.ts';
import { useLikedQuestionsStore } from '../shell/stores/idMaps';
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
  expect(await ProtectedStorageAsync.getItem(`LIKED_QUESTIONS:${MEERA.id}`)).toBe('{"101":false}');
});

test.each([
  ['Like question, 4 likes', 'SOQuestion', { id: 101 }],
  ['Ask Question', 'SOAskAQuestion', { source: 'AskAQuestionFab' }],
])('a guest who presses "%s" logs in on the way to %s', async (name, target, navigationRouteParams) => {
  await openFeed();
  await fireEvent.press(screen.getByRole('button', { name }));
  expect(navigationRef.getRootState()?.routes.at(-1)).toMatchObject({
    name: 'Auth',
    params: { loginNavigationRoute: target, signUpNavigationRoute: target, navigationRouteParams },
  });
  expect(useLikedQuestionsStore.getState().likedQuestions).toEqual({});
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

test('an empty filter stays out of the request, and a failed feed keeps its filters and can be tried again', async () => {
  const app = await openFeed();
  app.standIn.faults.set({ path: '/so/questions', kind: 'failing', times: 1 });
  await act(async () => useQuestionFiltersStore.getState().setFilters({ category: 'sleep', status: '' }));
  const retry = await screen.findByText('Try again');
  screen.getByText('Sleep');
  expect(screen.queryByText('Ask Question')).toBeNull();
  await fireEvent.press(retry);
  await screen.findByText('What can I do about loud snoring?');
  expect(sent(app, '/so/questions').at(-1)?.url).toMatch(/\?category=sleep&page=1$/);
});

test('only the bookmarks that are set are asked for', async () => {
  await ProtectedStorageAsync.setItem('BOOKMARKED_QUESTIONS', { 101: true, 105: false });
  const app = await mountApp();
  await open('SOBookmarks');
  await screen.findByText(FIRST);
  expect(sent(app, '/so/bookmarks')[0]?.url).toMatch(/ids=101$/);
});

test('whoever has asked nothing is told so, also by null', async () => {
  await mountApp({
    customer: MEERA,
    standIn: standInAnswering({ '/so/questions/mine': { questions: null, pages: 0 } }),
  });
  await open('SOMyQuestions');
  expect(await screen.findByText('Get Expert Opinion')).toBeVisible();
});

test.each([
  ['SOBookmarks', '/so/bookmarks', FIRST],
  ['SOMyQuestions', '/so/questions/mine', 'Get Expert Opinion'],
])('%s never calls a list empty that failed to load', async (name, path, afterwards) => {
  await ProtectedStorageAsync.setItem('BOOKMARKED_QUESTIONS', { 101: true });
  const { standIn } = await mountApp({ customer: MEERA });
  standIn.faults.set({ path, kind: 'failing', times: 1 });
  await open(name);
  const retry = await screen.findByText('Try again');
  expect(screen.queryByText('Nothing here...')).toBeNull();
  await fireEvent.press(retry);
  await screen.findByText(afterwards);
});
