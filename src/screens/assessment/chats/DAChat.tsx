/*
 * Runs the consultation chat and keeps it from booking beside an existing appointment. useChatBox
 * supplies the form, ChatFrame draws it, and this screen adds tracking and the instant-call
 * booking around both. Appointments are looked up on opening and again on reaching the slot step;
 * a hit replaces the chat with the consult area. Answers pass through onAnswer, which prepares the
 * request before it is sent, and Next passes through onNext.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useEventSwitch } from '@/actions';
import { pathTo } from '@/core/navigation/pathTo';
import { CONSULT_AREA } from '@/core/navigation/screenNames';
import type { IScreenProps } from '@/navigation/routeTable';
import { hasAppointmentDetails, useFutureAppointments } from '@/stores/appointments';
import type { IAnswerRecord } from '@/stores/form-questions';
import { analytics } from '@/utils/analytics';

import { useCommsDATracking } from '../controller/tracking';
import { type IChatState, useChatBox } from '../controller/useChatBox';
import { askForInstantCall, isFirstOption, joined, keepLanguage, linkOf } from './answers';
import { ChatFrame } from './ChatFrame';
import { isPhotoStep, isSlotAnswered, isSlotStep, pressNext } from './next';
import { chatParams } from './params';
import { useCompletion } from './useCompletion';

/** Whoever has an appointment already is shown that one. A chat that was left may have made it only now. */
function useExistingAppointment({ chatData, currentQuestion, isReopened }: IChatState): void {
  const [{ futureAppointmentData }, { checkFutureAppointments }] = useFutureAppointments();
  const { onEventSwitch } = useEventSwitch();
  const isFocused = useIsFocused();
  // A reopened slot step does not trigger the second lookup.
  const isAtSlots = isSlotStep(currentQuestion) && !isReopened;
  const check = useEffectEvent((options?: { showToast: boolean }) => void checkFutureAppointments(options));
  useEffect(() => check(), []);
  useEffect(() => {
    // Asks again because a booking may have landed since the chat opened. It stays quiet, as the
    // first lookup has already told the customer of a failure.
    if (isAtSlots) check({ showToast: false });
  }, [isAtSlots]);

  // A chat behind another screen waits until it is in front again. Once its own slot is answered
  // it stays, since the appointment found may be the one it has just made.
  const mustLeave = isFocused && !isSlotAnswered(chatData) && hasAppointmentDetails(futureAppointmentData);
  // In the chat's place: the way back would lead here and away again.
  const leave = useEffectEvent(() => void onEventSwitch('APP_NAV', { ...pathTo(CONSULT_AREA), shouldReplace: true }));
  useEffect(() => {
    if (mustLeave) leave();
  }, [mustLeave]);
}

/** The intake of a consultation: concern, language, time and photos. */
export function DAChat({ route }: IScreenProps) {
  // Covers a route without parameters as well as one that names no entry point.
  const { entrypoint = 'Consult' } = chatParams(route.params) ?? {};
  const chat = useChatBox({ source: 'dav2' });
  const [{ currentQuestion, formComplete, bsState }, actions] = chat;
  const tracking = useCommsDATracking();
  const { onEventSwitch } = useEventSwitch();

  const reportView = useEffectEvent(() => tracking.onCommsDaViewed({ entrypoint }));
  useEffect(() => reportView(), []);
  useExistingAppointment(chat[0]);
  const onEnd = useCompletion(formComplete, { leave: actions.onDaChatComplete });

  // An option that is a link leaves at once, without sending or tracking an answer. For the rest,
  // language and instant booking are put in place before onOptionSelected, because the request it
  // sends has to carry them.
  function onAnswer(records: readonly IAnswerRecord[], stepIndex: number): void {
    const { question } = currentQuestion;
    // With no records, the fields read below are undefined and none of the link or instant
    // branches applies.
    const [first = {}] = records;
    if (first.isNavigation) return void onEventSwitch(...linkOf(first));

    const { category = '', text: language = '' } = first;
    if (question === 'category') {
      tracking.onCommsDaCategorySelected({ category });
      analytics.push({ commsDaCategory: { category } });
    } else if (question === 'language') {
      keepLanguage(chat, language);
      tracking.onCommsDaLanguage({ language });
    } else if (question === 'book_slot_ia' && isFirstOption(first)) {
      tracking.onCommsDaInstantSelected({ iaSelected: 'Yes' });
      askForInstantCall(chat);
    }
    actions.onOptionSelected(records, stepIndex);
    tracking.onCommsDaQuestion({ question, answer: joined(records).answer });
  }

  // The slot is reported before sending and the photos after it. Both checks read the question of
  // the render in which Next was pressed, so the second still sees the photo step when the chat
  // has moved on during the await.
  async function onNext(): Promise<void> {
    if (isSlotStep(currentQuestion)) tracking.onCommsDaScheduleSubmit({ slot: bsState.bookSlotsPayload.slot });
    await pressNext(chat);
    if (isPhotoStep(currentQuestion)) tracking.onCommsDaImageUploadSubmitClicked();
  }

  return (
    <ChatFrame
      chat={chat}
      onAnswer={onAnswer}
      onNext={onNext}
      onEnd={onEnd}
      restsDuringUpload={!currentQuestion.metadata?.appointment?.immediate}
      onPhotoStep={({ metadata }) => tracking.onCommsDaImageUploadViewed({ ...metadata?.appointment })}
      onCommsDaBottomSheetOpen={tracking.onCommsDaBottomSheetOpen}
      onCommsDaLanguageChanged={tracking.onCommsDaLanguageChanged}
    />
  );
}
