/*
 * Draws one chat form and routes its input. The chat's state and actions come from the calling
 * screen, which can replace single operations through props; the rest fall back to the chat's own
 * actions. Mounting starts the form, and each response that is a photo step is reported. Answers
 * from controls go through the screen's handler, typed ones go straight to the chat, and Next
 * either ends a finished form or sends the current step.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { useEventSwitch } from '@/actions';
import { AboveKeyboard } from '@/lumo/src/components/common/AboveKeyboard';
import { LoadFailure } from '@/lumo/src/components/common/LoadFailure';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import type { FormQuestionInstance, IAnswerRecord } from '@/stores/form-questions';
import { analytics } from '@/utils/analytics';

import { ChatBox } from '../chat-view/ChatBox';
import { ChatBoxContext, type IChatBoxContext } from '../chat-view/chatContext';
import type { IHeightWheels } from '../chat-view/HeightPicker';
import { ChatProgressBar } from '../controller/ChatProgressBar';
import { InputBox } from '../controller/InputBox';
import { NextButton } from '../controller/NextButton';
import type { IChat } from '../controller/useChatBox';
import { isBusy, isNextDisabled, isPhotoStep, isSlotAnswered, pressNext, showsNext } from './next';

/** What a chat does in its own way. Left out, the form's plain operation runs. */
export interface IChatFrameProps extends Pick<
  IChatBoxContext,
  'onCommsDaBottomSheetOpen' | 'onCommsDaLanguageChanged'
> {
  chat: IChat;
  nextLabel?: string;
  /**
   * Runs on mount and again on each retry after a failed start.
   */
  onStart?: () => unknown;
  /** Hears the current step's control, not the text box. */
  onAnswer?: (records: readonly IAnswerRecord[], stepIndex: number) => void;
  /**
   * Takes the place of pressNext, so a handler has to call that itself for the step to be sent. It
   * is not called while the chat is busy or once the form is complete.
   */
  onNext?: () => unknown;
  /** Leads on from the finished form. */
  onEnd?: () => void;
  /**
   * Replaces resetPreviousAnswer, so a handler has to call that too.
   */
  onUndo?: () => void;
  onCategoriesViewed?: () => void;
  onPhotoStep?: (step: FormQuestionInstance) => void;
  restsDuringUpload?: boolean;
}

/** The screen of every chat form: progress, conversation, and Next or the text box. It starts the form. */
export function ChatFrame({ chat, nextLabel, ...own }: IChatFrameProps) {
  const [state, actions] = chat;
  const { chatData, currentQuestion, formConfig, formQuestionsResponse: response, scrollViewRef } = state;
  const { onStart = actions.getInitialFormQuestionData, onAnswer = actions.onOptionSelected } = own;
  const { onEventSwitch } = useEventSwitch();
  const { COLOR } = useTheme().DLS;
  const styles = useThemedStyleSheet(getStyles);
  const [showInputBox, setShowInputBox] = useState(false);
  // The text sent last. The input box gets it back as its draft when sending failed, and an empty
  // draft otherwise.
  const [typed, setTyped] = useState('');
  const heightWheelsRef = useRef<IHeightWheels>(null);
  const category = state.appointmentCategory || state.categoryFromFormResponse;
  const lastIndex = chatData.length - 1;

  // As an effect event it sees the latest onStart without being a dependency. The form therefore
  // starts once per mount, although callers may pass a new function on each render.
  const start = useEffectEvent(() => void onStart());
  useEffect(() => start(), []);

  const onPhotoStep = useEffectEvent((step: FormQuestionInstance) => {
    analytics.push({ commsDaAppointment: { ...step.metadata?.appointment } });
    own.onPhotoStep?.(step);
  });
  // Depends on the response alone, so re-rendering the same photo step does not report it again.
  useEffect(() => {
    if (response && isPhotoStep(response)) onPhotoStep(response);
  }, [response]);

  // Stands below the hooks, because React needs them to run in the same order on every render.
  if (state.hasStartFailed) return <LoadFailure onRetry={() => void onStart()} />;

  const context: IChatBoxContext = {
    actualCategory: category,
    imageUploadComponentState: state.imageUploadComponentState,
    imageUploadComponentActions: actions.imageUploadComponentActions,
    heightConfig: formConfig.chat?.height,
    heightWheelsRef,
    selectedHeightData: state.selectedHeightData,
    setSelectedHeightData: actions.setSelectedHeightData,
    selectedDateData: state.selectedDateData,
    setSelectedDateData: actions.setSelectedDateData,
    onCommsDaBottomSheetOpen: own.onCommsDaBottomSheetOpen,
    onCommsDaLanguageChanged: own.onCommsDaLanguageChanged,
    onEventSwitch,
    isScheduledQuestionAnswered: isSlotAnswered(chatData),
  };
  const { textType, option = 0, question } = currentQuestion;

  // The order matters: the wheels settle first, so that a height still turning is counted. A
  // complete form then goes to onEnd, and only after that does a busy chat swallow the press.
  function onNext(): void {
    // The doctor gets what the customer sees, also from a wheel that was turned a moment ago.
    heightWheelsRef.current?.settle();
    if (state.formComplete) own.onEnd?.();
    // Next may stay enabled while photos are being sent.
    else if (isBusy(state)) return;
    else if (own.onNext) own.onNext();
    else void pressNext(chat);
  }

  // Bypasses onAnswer, so screens that track answers there hear nothing of typed text. The last
  // index names the newest step, and it also keys the input box, which therefore mounts afresh
  // when a step is added.
  function sendTyped(records: readonly IAnswerRecord[]): void {
    setTyped(records[0]?.text ?? '');
    actions.onOptionSelected(records, lastIndex);
  }

  // The named entries follow the spreads on purpose: isLoading becomes the wider isBusy, and the
  // screen's own handlers win over the chat's actions of the same name.
  return (
    <View style={styles.screen}>
      <ChatProgressBar state={{ progress: response?.percentageCompletion, category }} />
      <AboveKeyboard>
        <ScrollView
          ref={scrollViewRef}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.conversation}
          // The newest bubble stays in view, also when the keyboard or a bar takes room.
          onContentSizeChange={actions.scrollToTop}
          onLayout={actions.scrollToTop}
        >
          <ChatBoxContext value={context}>
            <ChatBox
              state={{ ...state, userName: state.firstName, isLoading: isBusy(state) }}
              actions={{
                ...actions,
                setShowInputBox,
                onOptionSelectedWrapperFunction: onAnswer,
                onResetClicked: own.onUndo ?? actions.resetPreviousAnswer,
                onSelfAssessmentCategorySelectionViewed: own.onCategoriesViewed,
              }}
            />
          </ChatBoxContext>
          {state.imageUploadComponentState.isLoading && (
            <ActivityIndicator accessibilityLabel="Sending" color={COLOR.PRIMARY[500]} style={styles.sending} />
          )}
        </ScrollView>
        {showsNext(state) && (
          <NextButton
            state={{
              label: nextLabel,
              isDisabled: state.formComplete ? !own.onEnd : isNextDisabled(state, own.restsDuringUpload),
            }}
            actions={{ onClick: onNext }}
          />
        )}
        {showInputBox && (
          <InputBox
            key={lastIndex}
            state={{
              textType,
              option,
              question,
              validation: formConfig.chat?.validation,
              draft: state.hasAnswerFailed ? typed : '',
            }}
            actions={{ onSubmit: sendTyped }}
          />
        )}
      </AboveKeyboard>
    </View>
  );
}

const getStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: COLOR.NEUTRALS.WHITE },
    conversation: { paddingBottom: SIZE[3] },
    // In the free space below the chat, so that nothing moves when it comes and goes.
    sending: { position: 'absolute', bottom: SIZE[2], alignSelf: 'center' },
  });
