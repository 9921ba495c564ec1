/*
 * Joins a call's session through the calls kit and shows the kit's view once a token and settings
 * are ready. An effect fetches both and stores them as the room, and the kit's events go on to the
 * callbacks in the props. Unmounting ends the session and silences whatever arrives later.
 * Permissions are asked for separately from the component.
 */
import type { CometChatCalls } from '@cometchat/calls-sdk-react-native';
import { withTimeout } from 'es-toolkit';
import { useKeepAwake } from 'expo-keep-awake';
import { createElement, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { NativeModules, Platform } from 'react-native';

import { callsKit, chatKit } from './kits';
import type { IVideoCallProps, requestCallPermissions as askOfStandIn, VideoCall as standIn } from './videoCall';

/** Milliseconds: the customer reads two questions. */
const PATIENCE_WITH_ANSWERS = 60_000;
/** Milliseconds. The kit shows Android's notification half a second after its view, come what may. */
const UNTIL_NOTIFICATION = 1000;

export const requestCallPermissions: typeof askOfStandIn = () =>
  withTimeout(async () => {
    // Required here and not imported above, so the module loads when the customer is asked and not
    // before.
    const { permissions } = require('react-native-webrtc') as typeof import('react-native-webrtc');
    const isHeard = Boolean(await permissions.request({ name: 'microphone' }));
    // The call begins without the customer's picture, and may go on so.
    if (isHeard) await permissions.request({ name: 'camera' });
    // Only the microphone decides. A refused microphone also skips the camera question, while
    // running out of time rejects instead of giving false.
    return isHeard;
  }, PATIENCE_WITH_ANSWERS);

/**
 * The chat kit's logged-in user supplies the auth token, which the calls kit turns into a token
 * for this one session. So the chat login has to come first.
 */
async function getCallToken(sessionId: string): Promise<string> {
  const user = await chatKit.ask(({ CometChat: kit }) => kit.getLoggedinUser());
  const authToken = user?.getAuthToken() ?? '';
  return (await callsKit.ask(({ CometChatCalls: kit }) => kit.generateToken(sessionId, authToken))).token;
}

function leaveCall(): void {
  callsKit.tell(({ CometChatCalls: kit }) => kit.endSession());
  if (Platform.OS !== 'android') return;
  const { AudioMode, CallNotificationService } = NativeModules;
  // The kit leaves the phone's sound as it is in a call.
  callsKit.tell(() => AudioMode.setMode(AudioMode.DEFAULT));
  // Stopping at once could come before the notification appears, and it would then outlast the
  // call. Waiting 1000 ms covers the half second that the kit takes.
  setTimeout(() => callsKit.tell(() => CallNotificationService.stopService()), UNTIL_NOTIFICATION);
}

type CallEvent = 'onConnected' | 'onEndPressed' | 'onEnded' | 'onFailed';

interface IRoom {
  callToken: string;
  callSettings: InstanceType<typeof CometChatCalls.CallSettings>;
}

function KitCall(props: IVideoCallProps) {
  const { sessionId, enableDefaultLayout, startRecordingOnCallStart, startWithVideoMuted } = props;
  const [room, setRoom] = useState<IRoom | null>(null);
  // Reads the callbacks of the latest render. New functions from the parent therefore don't rerun
  // the effect below, which would enter the call again.
  const tell = useEffectEvent((event: CallEvent) => props[event]());
  useKeepAwake();

  useEffect(() => {
    // Belongs to one run of the effect. When the session or a setting changes, late answers of the
    // earlier run neither replace the room nor reach the callbacks.
    let isLeft = false;
    const hear = (event: CallEvent) => () => {
      if (!isLeft) tell(event);
    };

    async function enter(): Promise<void> {
      const callToken = await getCallToken(sessionId);
      const callSettings = await callsKit.ask(async ({ CometChatCalls: kit }) =>
        new kit.CallSettingsBuilder()
          .enableDefaultLayout(enableDefaultLayout)
          .startRecordingOnCallStart(startRecordingOnCallStart)
          .startWithVideoMuted(startWithVideoMuted)
          .setCallEventListener(
            new kit.OngoingCallListener({
              // The kit reports this user's own arrival too; only somebody else's counts as
              // connected.
              onUserJoined: ({ isLocalUser }) => isLocalUser || hear('onConnected')(),
              onCallEndButtonPressed: hear('onEndPressed'),
              onCallEnded: hear('onEnded'),
              onSessionTimeout: hear('onEnded'),
              onError: hear('onFailed'),
            }),
          )
          .build(),
      );
      if (!isLeft) setRoom({ callToken, callSettings });
    }

    // A failure at any step, token or settings, arrives here and is told as onFailed, unless the
    // component has left by then.
    enter().catch(hear('onFailed'));
    return () => void (isLeft = true);
  }, [sessionId, enableDefaultLayout, startRecordingOnCallStart, startWithVideoMuted]);

  // By the time of the other clean-ups the kit's view has gone, and with it the way to end its session.
  useLayoutEffect(() => leaveCall, []);

  const Kit = callsKit.find()?.CometChatCalls.Component;
  // The kit's view mounts only with a finished token and settings; until then nothing is drawn.
  return room && Kit ? createElement(Kit, room) : null;
}

export const VideoCall: typeof standIn = KitCall;
