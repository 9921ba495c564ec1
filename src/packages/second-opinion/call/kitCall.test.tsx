import { CometChat } from '@cometchat/chat-sdk-react-native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { bookForMeera, runningForMeera } from '@testing/consultations';
import { type MountedApp, mountApp } from '@testing/mountApp';

import { navigationRef } from '@/core/navigation/navigationRef';
import { resetCustomer } from '@/session/customer';

import { MEERA } from '../../../../backend/data/people.ts';

/**
 * The stack once the call screen is gone: the customer is back in the chat.
 */
const IN_CHAT = ['Root', 'SOPatientConsultation'];

/**
 * What the mocked view was given. The listeners are split off into `hear`, so the remaining
 * settings can be compared as plain values.
 */
interface IRoom {
  callToken: string;
  callSettings: object;
  hear: Record<'onCallEndButtonPressed' | 'onCallEnded' | 'onError', () => void> & {
    onUserJoined: (user: { isLocalUser?: boolean }) => void;
  };
}

/** The rooms that the customer is in. */
const mockRooms: IRoom[] = [];
/**
 * The token joins both arguments: session "s1" and " of Meera" give "s1 of Meera". A test can thus
 * tell from it whose authorisation was used, and whether two calls had different sessions.
 */
const mockGenerateToken = jest.fn(async (sessionId: string, authToken: string) => ({ token: sessionId + authToken }));
const mockRequest = jest.fn(async (_permission: { name: string }) => true);

jest.mock('@/platform/chat/videoCall', () => jest.requireActual('@/platform/chat/videoCall.native.cometchat'));
jest.mock('react-native-webrtc', () => ({ permissions: { request: mockRequest } }));
jest.mock('@cometchat/calls-sdk-react-native', () => {
  const { useLayoutEffect } = jest.requireActual<typeof import('react')>('react');
  class CallSettingsBuilder {
    settings = {};
    enableDefaultLayout = (hasLayout: boolean) => this.set({ hasLayout });
    startRecordingOnCallStart = (isRecorded: boolean) => this.set({ isRecorded });
    startWithVideoMuted = (isUnseen: boolean) => this.set({ isUnseen });
    setCallEventListener = (hear: object) => this.set({ hear });
    /**
     * Returns the builder, so that the calls can be chained in any order.
     */
    set(more: object) {
      Object.assign(this.settings, more);
      return this;
    }
    build = () => this.settings;
  }
  /** As with the real one, whoever isn't in a room by its view can't leave it. */
  let view: IRoom | undefined;
  function Component({ callToken, callSettings }: { callToken: string; callSettings: Pick<IRoom, 'hear'> }) {
    // Unmounting clears `view` but leaves the room in `mockRooms`. A room therefore disappears
    // only if `endSession` is called while its view is still mounted, and one that was merely
    // abandoned fails the tests that expect an empty list. New settings or a new token run the
    // effect again and add another room.
    useLayoutEffect(() => {
      const { hear, ...settings } = callSettings;
      view = { callToken, callSettings: settings, hear };
      mockRooms.push(view);
      return () => void (view = undefined);
    }, [callToken, callSettings]);
    return null;
  }
  return {
    CometChatCalls: {
      CallSettingsBuilder,
      OngoingCallListener: class {
        constructor(events: object) {
          Object.assign(this, events);
        }
      },
      Component,
      // Looks up `mockGenerateToken` at the time of the call, so the factory may run before that
      // constant is set.
      generateToken: (sessionId: string, authToken: string) => mockGenerateToken(sessionId, authToken),
      endSession: () => view && mockRooms.splice(mockRooms.indexOf(view), 1),
    },
  };
});

beforeEach(() => {
  // Emptied in place, because the mocked SDK holds on to this same array.
  mockRooms.length = 0;
  jest.spyOn(CometChat, 'getLoggedinUser').mockResolvedValue(new CometChat.User({ uid: '31', authToken: ' of Meera' }));
});

const press = async (text: string) => fireEvent.press(await screen.findByText(text));

/**
 * The chat registers its call listener when it mounts, so the running session has to be on the
 * screen before the doctor first calls.
 */
async function ringing() {
  const app = await mountApp({ customer: MEERA });
  const { consultationId, doctor } = await runningForMeera(app.standIn);
  await act(async () => navigationRef.navigate('SOPatientConsultation', { consultationId }));
  await app.until(() => screen.getByText('Session active'));
  const ring = async () => {
    doctor.call();
    await app.until(() => screen.getByText('Accept Consultation'));
  };
  await ring();
  /** Takes the call, and waits for its room. */
  async function take(): Promise<IRoom> {
    await press('Accept Consultation');
    await app.until(() => expect(mockRooms).toHaveLength(1));
    return mockRooms[0]!;
  }
  return { app, ring, take };
}

test('a call rings on until the customer may be heard, and ends by the button of the kit', async () => {
  const { app, take } = await ringing();
  // Refused once only: the call goes on ringing, and the second press, inside `take`, gets the
  // default consent.
  mockRequest.mockResolvedValueOnce(false);
  await press('Accept Consultation');
  await app.until(() => screen.getByText(/allow the microphone/));
  expect(app.standIn.requests.filter(({ path }) => path.startsWith('/chat/calls'))).toEqual([]);

  const { callToken, callSettings, hear } = await take();
  expect(callToken).toMatch(/.+ of Meera$/);
  expect(callSettings).toEqual({ hasLayout: true, isRecorded: true, isUnseen: true });
  // The customer's own arrival doesn't count as an answer, so the app keeps its own "End call"
  // button. It goes when somebody else joins, which the empty user below stands for.
  await act(async () => hear.onUserJoined({ isLocalUser: true }));
  screen.getByText('End call');
  await act(async () => hear.onUserJoined({}));
  expect(screen.queryByText('End call')).toBeNull();
  await act(async () => hear.onCallEndButtonPressed());
  await app.pass(2000);
  expect([app.stack(), mockRooms]).toEqual([IN_CHAT, []]);
});

test('a doctor who leaves ends the call, and can call again', async () => {
  const { app, ring, take } = await ringing();
  const { callToken, hear } = await take();
  await act(async () => hear.onUserJoined({}));
  await act(async () => hear.onCallEnded());
  await app.until(() => expect([app.stack(), mockRooms]).toEqual([IN_CHAT, []]));
  await ring();
  // The customer's part of the token is the same both times, so a different token means a new
  // session.
  expect((await take()).callToken).not.toBe(callToken);
});

test('a call without a token says that it fails', async () => {
  const { app } = await ringing();
  mockGenerateToken.mockRejectedValueOnce(new Error('Offline'));
  await press('Accept Consultation');
  await app.until(() => screen.getByText(/doesn't connect/));
  expect(mockRooms).toEqual([]);
});

// In none of these cases has `onUserJoined` been heard. That makes the difference for
// `onCallEnded`: after the doctor has joined it leads straight back to the chat, before that it
// shows the failure and waits for a press.
test.each([
  ['the kit fails', async (_: MountedApp, { hear }: IRoom) => hear.onError()],
  ['the connection is lost', async (_: MountedApp, { hear }: IRoom) => hear.onCallEnded()],
  ['nobody ever answers', async ({ pass }: MountedApp) => pass(60_000)],
])('a call in which %s before the doctor is there says so, and can be ended', async (_, fail) => {
  const { app, take } = await ringing();
  const room = await take();
  await act(() => fail(app, room));
  await app.until(() => screen.getByText(/doesn't connect/));
  expect(mockRooms).toEqual([]);
  await press('End call');
  await app.until(() => expect(app.stack()).toEqual(IN_CHAT));
});

test('a log-out leaves the call', async () => {
  const { app, take } = await ringing();
  await take();
  await act(async () => resetCustomer());
  await app.until(() => expect(mockRooms).toEqual([]));
});

test("another doctor's call doesn't cut the one that runs", async () => {
  const { app, take } = await ringing();
  const room = await take();
  // The running call is held with its initiator, and a call from a different one is rejected by
  // the chat without opening a screen.
  const { doctor } = await bookForMeera(app.standIn, { doctorId: 7001 });
  doctor.accept();
  doctor.start();
  doctor.call();
  await app.pass(5000);
  expect(mockRooms).toEqual([room]);
});

test('a call whose screen is taken away ends for the doctor too', async () => {
  const { app, take } = await ringing();
  await take();
  // Replaces the whole stack without any press, so only the clean-up of the call screen can tell
  // the service that the call is over.
  await act(async () => navigationRef.resetRoot({ routes: [{ name: 'Root' }] }));
  await app.pass(2000);
  const orders = app.standIn.requests.filter(({ path }) => path.startsWith('/chat/calls')).map(({ body }) => body);
  expect(orders).toEqual([{ status: 'ongoing' }, { status: 'ended' }]);
});

test('a call can be declined while the phone asks for the microphone', async () => {
  const { app } = await ringing();
  // A promise that never settles keeps the acceptance waiting, as an open permission dialog would.
  mockRequest.mockReturnValueOnce(new Promise(jest.fn()));
  await press('Accept Consultation');
  await press('Decline Consultation');
  await app.until(() => expect(app.stack()).toEqual(IN_CHAT));
});
