import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { ChatFlow, MessageItem } from '@/shared/assessment/ChatFlow';

import { useChatBoxContext } from './chatContext';
import { CheckPrescriptionOption } from './CheckPrescriptionOption';
import { StepControl } from './StepControl';
import { canUndo, isFromEarlier } from './stepRules';
import type { IStepProps } from './types';

/** One step of a chat. */
export function ChatInstance({ state, actions }: IStepProps) {
  const { instance, index, chatData = [], userName } = state;
  const { question, questionMessage, answer = [] } = instance;
  const { actualCategory, onEventSwitch, isScheduledQuestionAnswered } = useChatBoxContext();
  const styles = useThemedStyleSheet(getStyles);
  const [messagesRendered, setMessagesRendered] = useState(false);
  const questionAnswered = answer.length > 0;
  const isCurrent = index === chatData.length - 1;
  const isAnimated = !isFromEarlier(state);

  const report = useEffectEvent(() => actions.updateCurrentQuestionState?.({ messagesRendered, questionAnswered }));
  useEffect(() => report(), [messagesRendered, questionAnswered, isCurrent]);

  const wantsCamera = question === 'image_upload' && messagesRendered;
  const askForCamera = useEffectEvent(() => actions.getCameraPermission?.());
  useEffect(() => {
    if (wantsCamera) askForCamera();
  }, [wantsCamera]);

  if (instance.uiType === 'START_ASSESSMENT') return null;
  const avatarIcon = questionMessage?.doctorIcon;
  const messages = questionMessage?.messages?.map((text) => ({ text, source: 'api', avatarIcon }));
  return (
    <View>
      <View style={styles.column}>
        {instance.isPrescription && (
          <View style={styles.prescription}>
            <CheckPrescriptionOption
              state={{ details: instance.prescriptionDetails, cta: instance.cta ?? {} }}
              actions={{ onCTAClick: onEventSwitch }}
            />
          </View>
        )}
        <ChatFlow
          state={{ messages, userName, shouldDelayRendering: isAnimated, shouldShowDelay: isAnimated }}
          actions={{
            onMessagesRendered: () => setMessagesRendered(true),
            updateCurrentQuestionState: actions.updateCurrentQuestionState,
          }}
        />
        {isCurrent && messagesRendered && !questionAnswered && (
          <View style={styles.control}>
            <StepControl state={state} actions={actions} />
          </View>
        )}
      </View>
      {questionAnswered && (
        <View style={styles.answers}>
          {answer.map(({ text }, place) => (
            <MessageItem
              key={place}
              state={{
                text,
                category: actualCategory,
                isAnsweredQuestion: true,
                isReset: place === answer.length - 1 && canUndo(state, isScheduledQuestionAnswered),
              }}
              actions={{ reset: actions.onResetClicked }}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const getStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    column: { width: '90%' },
    prescription: { marginBottom: SIZE[4] },
    control: { marginLeft: SIZE[4], marginBottom: SIZE[4] },
    answers: { marginTop: SIZE[1], marginBottom: SIZE[2] },
  });
