/*
 * Runs the rating prompt from the request to the follow-up, with only the network, the links and
 * the in-app review replaced. A test puts a type into the store, a fake back end answers by that
 * type, and the clock is moved through the delay before the prompt. What counts is what is drawn,
 * what is kept in storage, which events were reported and which links were opened. The rule on the
 * time between prompts is also tested directly, with a fixed now.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { takeEvents } from '@testing/events';
import { Linking } from 'react-native';

import { showInAppRatingModal } from '@/actions/device/inAppReview';
import { useGetAppRatingModalData } from '@/actions/rating';
import { useAppConfigStore } from '@/config/appConfig';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { useAppRatingModalStore } from '@/stores/overlays';
import { isRatingModalSeen } from '@/utils/storedFacts';

import { AppRatingContainer } from '.';
import { isPromptDue } from './useRatingModalCheck';

jest.mock('@/actions/device/inAppReview');
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);

const DAY = 86_400_000;
const TITLE = 'How’s your app experience?';
/**
 * The delay of 2 seconds matches the 2000 ms that ask waits by default. Whatever is passed in
 * replaces whole entries of modalData, so a new stepOne loses the two votes.
 */
const allowed = (more?: object) => ({
  displayReviewModal: true,
  skipTimeChecks: true,
  modalData: {
    displayDelay: 2,
    stepOne: { ctaData: ['upvote', 'meh'].map((key) => ({ key })) },
    stepTwo: { meh: { ctaData: { phoneNumber: '9876543210', message: 'Hm' } } },
    ...more,
  },
});
/**
 * The refused answer has content but may not be shown, while the hollow one may be shown but has
 * no content. A type that isn't listed gets status 400.
 */
const ANSWERS: Record<string, object> = {
  allowed: allowed(),
  inApp: allowed({ shouldUseInAppRatingIOS: true }),
  inAppElsewhere: allowed({ shouldUseInAppRatingAndroid: true }),
  refused: { ...allowed({ stepOne: { title: 'Refused' } }), displayReviewModal: false },
  hollow: { displayReviewModal: true },
};
/**
 * The types in the order in which they reached the network, which shows whether a request was made
 * at all.
 */
const asked: string[] = [];

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/**
 * Passing 0 first lets the answer and the storage calls settle, so that the delay timer exists
 * before the clock moves on.
 */
async function ask(type: string, milliseconds = 2000) {
  await act(async () => useAppRatingModalStore.getState().setCustomData({ type, screen: 'Home', trigger: 'order' }));
  await pass(0);
  await pass(milliseconds);
}

beforeEach(async () => {
  // Date and setTimeout follow the test, while these three stay real so that pending asynchronous
  // work can still finish.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  jest.clearAllMocks();
  asked.length = 0;
  connectCore({
    async fetch(input, init) {
      const type = new URL(new Request(input, init).url).searchParams.get('type')!;
      asked.push(type);
      return Response.json({ data: ANSWERS[type] }, { status: ANSWERS[type] ? 200 : 400 });
    },
  });
  // The time of the last prompt and the vote are kept here, and would otherwise decide whether the
  // next test sees a prompt.
  await ProtectedStorageAsync.clearAll();
  useAppConfigStore.getState().setAppConfig({ appRatingModalRedirection: { ANDROID: 'store:a', IOS: 'store:i' } });
  useAppRatingModalStore.getState().resetRatingModalData();
  await render(<AppRatingContainer />);
});
afterEach(() => jest.useRealTimers());

// Started days are rounded up: 29 days exactly stay 29 and are too few, one second more makes 30.
// The step is a whole second because the stored text has no milliseconds. Minus 30 days is a time
// in the future, and NaN becomes a text that can't be parsed.
test.each([
  [29 * DAY, false, false],
  [29 * DAY + 1000, false, true],
  [-30 * DAY, false, true],
  [Number.NaN, false, false],
  [1000, true, true],
])('seen %d ms ago, with skipTimeChecks %s, it is due: %s', (ago, skipTimeChecks, isDue) => {
  const now = Date.UTC(2026, 5, 1);
  const last = { isModalSeen: true, reviewModalSeenTime: new Date(now - ago).toString() };
  expect(isPromptDue({ displayReviewModal: true, skipTimeChecks }, last, now)).toBe(isDue);
});

test('it counts as seen before its delay, and a type is asked for once in a row', async () => {
  await ask('allowed', 1999);
  expect(screen.queryByText(TITLE)).toBeNull();
  expect((await isRatingModalSeen()).isModalSeen).toBe(true);
  await pass(1);
  // The backdrop must not close the prompt, or the Close button on the next line could not be
  // found.
  await fireEvent.press(screen.getByTestId('backdrop'));
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // Four asks in all make three requests: the first of these repeats the type asked before it and
  // is skipped, while the last follows another type and is sent again.
  for (const type of ['allowed', 'refused', 'allowed']) await ask(type, 0);
  expect(asked).toEqual(['allowed', 'refused', 'allowed']);
});

// In the first row the refused answer replaces the one whose delay is still running, so nothing
// opens and nothing is reported. In the second the prompt opens without content, reports one event
// and closes itself before the refused answer comes.
test.each([
  ['during the delay of another', 'allowed', 1000, 0],
  ['after a showing without content', 'hollow', 2000, 1],
])('a refused answer isn’t drawn %s', async (_, first, milliseconds, events) => {
  await ask(first, milliseconds);
  await ask('refused');
  expect(screen.toJSON()).toBeNull();
  expect(await takeEvents()).toHaveLength(events);
});

test('a later answer neither fills nor closes an open prompt', async () => {
  await ask('allowed');
  await ask('refused');
  // The refused answer has the title “Refused”, so finding the usual one shows that the open
  // prompt kept its content.
  expect(screen.getByText(TITLE)).toBeVisible();
});

// The tests run as iOS, so the Android flag leaves an upvote going to the store link, while the
// iOS flag leads to the in-app review. Any other vote opens a chat, where 91 is put before the ten
// digits. None of these answers has a label, hence the default texts.
test.each([
  ['inAppElsewhere', 'upvote', 'Write A Review', [['store:i']], 0],
  ['inApp', 'upvote', 'Write A Review', [], 1],
  ['inApp', 'meh', 'Talk to customer support', [['whatsapp://send?text=Hm&phone=919876543210']], 0],
])('%s: the vote %s is kept, reported and followed', async (type, rating, ctaText, links, reviews) => {
  await ask(type);
  await fireEvent.press(screen.getByLabelText(rating));
  // The close button comes first in the tree, so the last button is the one of the follow-up.
  await fireEvent.press(screen.getAllByRole('button').at(-1)!);
  await pass(0);
  expect(screen.toJSON()).toBeNull();
  expect(openURL.mock.calls).toEqual(links);
  expect(showInAppRatingModal).toHaveBeenCalledTimes(reviews);
  expect((await isRatingModalSeen()).userVotingGiven).toBe(rating);
  expect(await takeEvents()).toMatchObject([
    ['App Rating Modal Seen', { Page: 'Home', Trigger: 'order' }],
    ['App Rating Submitted', { Rating: rating }],
    ['App Rating CTA Clicked', { Text: ctaText }],
  ]);
});

// A refusal is still an answer: the data is handed over without an error, and the caller can read
// displayReviewModal itself. A failed request leaves no data and sets isError.
test('a feature that asks for itself learns how it went', async () => {
  const { result } = await renderHook(useGetAppRatingModalData);
  await act(() => result.current[1].getAppRatingModalData('unknown'));
  expect(result.current[0]).toEqual({ appRatingModalData: null, isAppRatingModalDataLoading: false, isError: true });
  await act(() => result.current[1].getAppRatingModalData('refused'));
  expect(result.current[0]).toMatchObject({ appRatingModalData: ANSWERS.refused, isError: false });
});
