import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import Avatar from '@/lumo/src/components/core/Avatar';
import Button from '@/lumo/src/components/core/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { type ICall, VideoCall } from '@/platform/chat';
import { WidgetErrorBoundary } from '@/widgets/runtime/WidgetErrorBoundary';

import type { IIncomingCallProps, IOngoingCallProps } from '../session/chatParts';

const ACCEPT_GREEN = '#4BB543';

function Caller({ call, note, color }: { call: ICall; note: string; color: string }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { SIZE } = useTheme().DLS;
  const { name, avatar } = call.getCallInitiator();
  return (
    <View style={styles.caller}>
      <View style={styles.ring}>
        <Avatar text={name} image={avatar} size={SIZE[18]} />
      </View>
      <Typography role="heading" variant="heading-md-bold" style={[styles.text, { color }]}>
        {name}
      </Typography>
      <Typography variant="body-base-regular" style={[styles.text, { color }]}>
        {note}
      </Typography>
    </View>
  );
}

export function IncomingCall({ call, acceptButtonText, declineButtonText, onAccept, onDecline }: IIncomingCallProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { BLACK } = useTheme().DLS.COLOR.NEUTRALS;
  const button = { fullWidth: true, disabledTextColor: BLACK };
  return (
    <View style={[styles.screen, styles.ringing]}>
      <Caller call={call} note="Incoming video call" color={BLACK} />
      <Button {...button} label={acceptButtonText} customStyle={styles.accept} onPress={() => onAccept()} />
      <Button {...button} label={declineButtonText} customStyle={styles.decline} onPress={() => onDecline()} />
    </View>
  );
}

interface ICallCoverProps {
  call: ICall;
  note: string;
  onEnd: () => void;
}

/** A call without sound and picture. */
function CallCover({ call, note, onEnd }: ICallCoverProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { WHITE } = useTheme().DLS.COLOR.NEUTRALS;
  return (
    <View style={[StyleSheet.absoluteFill, styles.screen, styles.running]}>
      <Caller call={call} note={note} color={WHITE} />
      <Button fullWidth label="End call" customStyle={styles.end} onPress={() => onEnd()} />
    </View>
  );
}

/** Milliseconds. The doctor has called, and waits. */
const PATIENCE = 60_000;

const NOTES = {
  calling: VideoCall ? 'Connecting…' : 'Video call',
  failed: "The video call doesn't connect. Please end it, and continue in the chat.",
};

/** The kit's view has a way out only once the call is connected, and takes no other size than its first. */
export function OngoingCall({ call, callSettings }: IOngoingCallProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { onCallEndButtonPressed, onCallEnded, ...settings } = callSettings;
  const [state, setState] = useState<'calling' | 'connected' | 'failed'>('calling');
  const fail = () => setState('failed');
  useEffect(() => {
    if (!VideoCall || state !== 'calling') return undefined;
    const limit = setTimeout(() => setState('failed'), PATIENCE);
    return () => clearTimeout(limit);
  }, [state]);
  const cover = { call, onEnd: onCallEndButtonPressed };
  return (
    <View style={styles.call}>
      {VideoCall && state !== 'failed' && (
        <WidgetErrorBoundary widgetIdentifier="VideoCall" fallback={<CallCover {...cover} note={NOTES.failed} />}>
          <VideoCall
            {...settings}
            sessionId={call.getSessionId()}
            onConnected={() => setState('connected')}
            onEndPressed={onCallEndButtonPressed}
            onEnded={state === 'connected' ? onCallEnded : fail}
            onFailed={fail}
          />
        </WidgetErrorBoundary>
      )}
      {state !== 'connected' && <CallCover {...cover} note={NOTES[state]} />}
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    call: { flex: 1, backgroundColor: COLOR.NEUTRALS.BLACK },
    screen: { flex: 1, gap: SIZE[1.5], padding: SIZE[3] },
    ringing: { backgroundColor: COLOR.NEUTRALS.WHITE },
    running: { backgroundColor: COLOR.NEUTRALS.BLACK },
    caller: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SIZE[1] },
    ring: {
      marginBottom: SIZE[1],
      padding: SIZE[0.5],
      borderRadius: SIZE[10],
      borderWidth: STROKE[3],
      borderColor: COLOR.DIVIDERS.LIGHT,
    },
    text: { textAlign: 'center' },
    accept: { backgroundColor: ACCEPT_GREEN },
    decline: { borderWidth: STROKE[2], borderColor: COLOR.ERROR[500], backgroundColor: COLOR.ERROR[100] },
    end: { backgroundColor: COLOR.ERROR[500] },
  });
