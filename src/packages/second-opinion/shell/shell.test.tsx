import { act, fireEvent, screen } from '@testing-library/react-native';
import { mountApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';
import { createStandIn } from '@testing/standIn';
import { Text } from 'react-native';

import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { useUserPreferenceStore } from '@/core/userPreferences';
import { resetCustomer } from '@/session/customer';
import { logoutUser, useRawUserStore } from '@/session/user';

import { MEERA, ROHAN } from '../../../../backend/data/people.ts';
import { useConsultationStore } from './stores/useConsultationStore';
import { usePermissionsStore } from './stores/usePermissionsStore';
import { useQuestionFiltersStore } from './stores/useQuestionFiltersStore';

/**
 * The name has to begin with `mock`: Jest's Babel plugin lifts `jest.mock` to the top and refuses
 * factories that use other outside variables.
 */
const mockExperts = ({ params }: { params: { category?: string } }) => <Text>{params.category}</Text>;
// There is no view for 'chat' here, so `homeTabs` leaves that tab out.
jest.mock('./home/tabViews', () => ({
  TAB_VIEWS: { questions: jest.requireActual('../questions/Questions').Questions, experts: mockExperts },
}));

const FEED = 'Search what others have asked';

test.each(['/so/config', '/so/me'])('with %s failing the home says so, and has a way on and back', async (path) => {
  const standIn = createStandIn();
  // Fails once only, so that "Try again" gets through.
  standIn.faults.set({ path, kind: 'failing', times: 1 });
  await mountApp({ standIn });
  await open('SecondOpinion');
  await screen.findByText('Something went wrong');
  // Exactly one, so the failure view and the screen around it don't both bring a way back.
  expect(screen.getAllByLabelText('Back')).toHaveLength(1);
  await fireEvent.press(screen.getByText('Try again'));
  await screen.findByText(FEED);
});

test('the home is empty, and can be left, while its configuration is on its way', async () => {
  const app = await mountApp();
  app.standIn.faults.set({ path: '/so/config', kind: 'silent' });
  await open('SecondOpinion');
  const back = await screen.findByLabelText('Back');
  expect(screen.queryByRole('progressbar')).toBeNull();
  await fireEvent.press(back);
  await app.until(() => expect(app.stack()).toEqual(['Root']));
});

test.each(['/so/config', '/so/me'])('a sheet that waits for %s can be closed', async (path) => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path, kind: 'silent' });
  await open('SONotifyMe');
  await fireEvent.press(await screen.findByLabelText('Close'));
  await app.until(() => expect(app.stack()).toEqual(['Root']));
});

test('each arrival with a tab switches to it, also after the customer has pressed another', async () => {
  const app = await mountApp();
  // Waits for the selected tab, since the switch follows the arrival by a render or more.
  const shown = (name: string) => app.until(() => expect(screen.getByRole('tab', { name })).toBeSelected());
  await open('SecondOpinion', { screen: 'experts', category: 'beard' });
  await shown('Experts');
  screen.getByText('beard');
  // The feed wasn't asked for, so the screen began on Experts and didn't pass through Questions
  // first.
  expect(app.standIn.requests.filter(({ path }) => path === '/so/questions')).toEqual([]);

  await fireEvent.press(screen.getByText('Questions'));
  await shown('Questions');
  // The same wish as before. It counts as new because the screen clears `screen` from its route
  // once it has acted on it.
  await open('SecondOpinion', { screen: 'experts' });
  await shown('Experts');
});

test("a later screen fetches nothing again, and leaves the customer's preferences alone", async () => {
  const { standIn } = await mountApp({ customer: MEERA });
  await open('SecondOpinion');
  await screen.findByText(FEED);
  const preferences = useUserPreferenceStore.getState();
  expect(preferences.userPreference.so).toEqual({ language: 'English' });

  // Differs from what so/me sent, so taking that reply in a second time would show as English
  // again.
  await act(async () => preferences.setUserSOPreference({ language: 'Hindi' }));
  await open('SOBookmarks');
  await screen.findByText('Nothing here...');
  expect(useUserPreferenceStore.getState().userPreference.so).toEqual({ language: 'Hindi' });
  const asked = standIn.requests.map(({ path }) => path).filter((path) => /^\/so\/(config|me|bookmarks)/.test(path));
  // One request each for both screens together. No so/bookmarks either, because `useBookmark` asks
  // nothing without ids. Sorted, as the order of the two doesn't matter.
  expect(asked.toSorted()).toEqual(['/so/config', '/so/me']);
});

test('another user brings other permissions, empty ones too, and the screen stays meanwhile', async () => {
  const app = await mountApp();
  await open('SecondOpinion');
  await screen.findByText(FEED);
  // Gives the guest a permission that the next user lacks, so a leftover would be noticed at the
  // end.
  await act(async () => usePermissionsStore.getState().setPermissions({ questions: { post: true } }, ''));

  // Slow enough for the press on "Post" to come while the new permissions are still on their way.
  app.standIn.faults.set({ path: '/so/me', kind: 'slow', delay: 2000 });
  await act(async () => useRawUserStore.setState(({ user }) => ({ user: { ...user, id: '7' } })));
  await fireEvent.press(await screen.findByText('Post'));
  // The timeout must outlast the delay of 2000 set above.
  await screen.findByText('Ask Question', {}, { timeout: 5000 });
  // An empty record has to replace the earlier `post: true`, and not be taken for "nothing has
  // come".
  expect(usePermissionsStore.getState().permissions).toEqual({});
});

test('what a customer leaves behind is emptied, and the screen goes on for a guest', async () => {
  await mountApp({ customer: MEERA });
  await open('SecondOpinion');
  await screen.findByText(FEED);
  await act(async () => {
    useQuestionFiltersStore.getState().setFilters({ category: 'hair' });
    useConsultationStore.getState().setConsultationData({ consultationId: 3, status: 'READING_CASE' });
    // Runs with the home still mounted, so the screen has to carry on with the emptied stores.
    await resetCustomer();
  });
  expect(useQuestionFiltersStore.getState().filters).toEqual({});
  // The status goes back to its starting value and isn't just removed.
  expect(useConsultationStore.getState().consultationData).toEqual({ status: 'SETTING_UP' });
  await screen.findByText(FEED);
});

test('likes and bookmarks wait for the customer who set them, and show to nobody else', async () => {
  // A guest's, the second of them broken.
  await ProtectedStorageAsync.setItem('LIKED_QUESTIONS', '{"101":true}');
  // Not valid JSON: it must count as no bookmarks and not hold up the likes.
  await ProtectedStorageAsync.setItem('BOOKMARKED_QUESTIONS', '{broken');
  const app = await mountApp({ customer: MEERA });
  // Signs in as `id`, or as a guest for '', and returns the numbers of liked and bookmarked
  // questions on the home.
  const visitAs = async (id: string) => {
    await act(async () => useRawUserStore.getState().updateUserStore({ user: { id, isLoggedIn: id !== '' } }));
    await open('SecondOpinion');
    await screen.findByText(FEED);
    // The `queryAll` calls below don't wait, so the stored maps get time to load first.
    await app.pass(100);
    return [
      screen.queryAllByLabelText(/^Unlike question/).length,
      screen.queryAllByLabelText('Remove bookmark').length,
    ];
  };
  // The guest's like of 101 goes to the first customer who arrives; the broken bookmarks give 0.
  expect(await visitAs(MEERA.id)).toEqual([1, 0]);
  await fireEvent.press(screen.getAllByLabelText('Bookmark')[0]!);

  // First a guest, then another customer: neither may see what Meera left.
  for (const next of ['', ROHAN.id]) {
    await act(async () => void logoutUser());
    await app.pass(1000);
    expect(await visitAs(next)).toEqual([0, 0]);
  }
  await act(async () => void logoutUser());
  await app.pass(1000);
  // Both are back: the like taken over from the guest, and the bookmark she set herself before
  // leaving.
  expect(await visitAs(MEERA.id)).toEqual([1, 1]);
});
