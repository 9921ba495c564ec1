/*
 * Tests the question screen in the mounted app: liking, the login that guests are sent to, sharing
 * by link, and the message for a question that cannot be loaded. Most cases open question 101
 * through the navigation ref and find the controls by their accessibility labels, which also carry
 * the like counts.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { mountApp } from '@testing/mountApp';

import { navigationRef } from '@/core/navigation/navigationRef';
import { Share } from '@/platform/share';

import { MEERA } from '../../../../backend/data/people.ts';

/**
 * Navigates from outside any component, so act is needed to let the resulting renders settle.
 */
const open = (id: number) => act(async () => navigationRef.navigate('SOQuestion', { id }));

test('question, answer and reply are each liked as what they are', async () => {
  const app = await mountApp({ customer: MEERA });
  await open(101);
  for (const [before, after] of [
    ['Like question, 4 likes', 'Unlike question, 5 likes'],
    ['Like answer, 3 likes', 'Unlike answer, 4 likes'],
    ['Like reply, 2 likes', 'Unlike reply, 3 likes'],
  ] as const) {
    // The first label is waited for, as the question has to load. The second is looked up at once,
    // so the count must have risen by the end of the press.
    await fireEvent.press(await screen.findByLabelText(before));
    screen.getByLabelText(after);
  }
  // Each subject goes out with its own id and type, in the order pressed. The wait allows for
  // requests that leave after the screen has changed.
  await app.until(() =>
    expect(app.standIn.requests.filter(({ path }) => path === '/so/likes').map(({ body }) => body)).toEqual([
      { id: 101, type: 1, isLiked: true },
      { id: 102, type: 5, isLiked: true },
      { id: 103, type: 'comment', isLiked: true },
    ]),
  );
});

test.each(['Bookmark', 'Like answer, 3 likes', 'Like reply, 2 likes'])(
  '"%s" takes a guest to the login',
  async (name) => {
    await mountApp();
    await open(101);
    await fireEvent.press(await screen.findByLabelText(name));
    // The login is given the screen and its parameters, so that it knows where to return to.
    expect(navigationRef.getRootState()?.routes.at(-1)).toMatchObject({
      name: 'Auth',
      params: { loginNavigationRoute: 'SOQuestion', navigationRouteParams: { id: 101 } },
    });
  },
);

test('the link that a guest shares opens the question on another phone', async () => {
  const share = jest.spyOn(Share, 'open').mockResolvedValue(true);
  const app = await mountApp();
  await open(101);
  await fireEvent.press(await screen.findByLabelText('Share'));
  // Splits the link from the words: the words are compared literally, while the link is put to use
  // below.
  const [{ url, ...words } = {}] = share.mock.lastCall ?? [];
  expect(words).toEqual({
    title: 'Hey check what I found out',
    message: 'What can I do about hair fall after a shower?',
  });

  // Starts the app again from the shared link. The text looked for is in the conversation of
  // question 101, so finding it shows that the link led to the right one.
  await app.relaunch({ link: url });
  await screen.findByText('Thank you, doctor. Can I start right away?');
});

test('a question that is gone says so', async () => {
  await mountApp();
  // The back end has no question with this id, so the load ends in an error.
  await open(9);
  expect(await screen.findByText('Error Loading Question')).toBeOnTheScreen();
});
