/*
 * Holds the state behind the feedback view of one consultation, for the patient or the doctor. The
 * query says whether to ask at all and which reasons go with which star. Each star is stored as
 * soon as it is pressed; reasons and remarks stay local until the submit, which sends them along
 * with the rating. After that the thank-you shows for a while and the view closes itself.
 */
import { useQuery } from '@tanstack/react-query';
import { noop, xor } from 'es-toolkit';
import { useEffect, useRef, useState } from 'react';

import { inTurn } from '@/session/changes';

import { SO_EVENT_NAMES } from '../shell/analytics/eventNames';
import { trackEvent } from '../shell/analytics/useAnalytics';
import { type IConsultationChanges, type Id, updateVirtualConsultation } from '../shell/data/consultation';
import { getFeedbackModal } from '../shell/data/consultationFeedback';

export interface IConsultationFeedbackProps {
  consultationId: Id;
  isDoctor: boolean;
}

const THANKS_SHOWN_FOR = 3000;

/** For one consultation: its view is mounted anew for another. */
export function useConsultationFeedback({ consultationId, isDoctor }: IConsultationFeedbackProps) {
  const { data } = useQuery({
    queryKey: ['so', 'feedback', consultationId],
    queryFn: () => getFeedbackModal(consultationId),
    // Asked again after the submit, the back end would take the thank-you away.
    staleTime: Infinity,
    gcTime: 0,
  });
  const feedbackData = data?.data ?? null;
  const [isClosed, setIsClosed] = useState(false);
  // 0 stands for no star yet; the views test it as a falsy value.
  const [selectedRating, setSelectedRating] = useState(0);
  const [selectedOptions, setSelectedOptions] = useState<string[]>([]);
  const [otherSelected, setOtherSelected] = useState(false);
  const [otherFeedback, setOtherFeedback] = useState('');
  const [feedbackSuccess, setFeedbackSuccess] = useState(false);
  // A ref and not state, because it changes at once: a second press before the next render would
  // still read the old state and submit twice.
  const wasSubmitted = useRef(false);

  // The timer starts only once the thank-you shows, and is cleared if the view goes away first.
  useEffect(() => {
    if (!feedbackSuccess) return undefined;
    const timer = setTimeout(() => setIsClosed(true), THANKS_SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [feedbackSuccess]);

  // In turn: the latest star has to be the one that stays.
  const store = (changes: IConsultationChanges) =>
    void inTurn(`consultation ${consultationId}`, () => updateVirtualConsultation(consultationId, changes)).catch(noop);

  return {
    feedbackData,
    showModal: Boolean(feedbackData?.showFeedback) && !isClosed,
    selectedRating,
    selectedOptions,
    otherSelected,
    otherFeedback,
    feedbackSuccess,
    onSelectRating: (rating: number) => (): void => {
      const entry = feedbackData?.ratingData[rating];
      // Only a change of star resets "Others" to the new entry's default. Pressing the same star
      // again leaves it as the person set it, though the rating is stored once more.
      if (entry && rating !== selectedRating) setOtherSelected(Boolean(entry.defaultOther));
      setSelectedRating(rating);
      store(isDoctor ? { doctorRating: rating } : { patientRating: rating });
      if (!isDoctor) trackEvent(SO_EVENT_NAMES.CONSULTATION_FEEDBACK_RATING, { rating });
    },
    // xor toggles: ['a', 'b'] with 'b' gives ['a'], and with 'c' gives ['a', 'b', 'c']. Reasons
    // ticked under an earlier star stay in the list.
    onSelectOption: (reason: string) => () => setSelectedOptions((chosen) => xor(chosen, [reason])),
    onOtherSelect: () => setOtherSelected((isOpen) => !isOpen),
    onOtherFeebackChange: setOtherFeedback,
    handleSubmitRating: (): void => {
      if (wasSubmitted.current) return;
      wasSubmitted.current = true;
      // The reasons are joined by commas into one string, and none ticked gives an empty one. The
      // remarks go along even when "Others" has been shut again.
      const [rating, feedback, remarks] = [selectedRating, selectedOptions.join(','), otherFeedback];
      // Set without waiting for the request: store swallows a failure, so the thank-you doesn't
      // depend on the answer.
      setFeedbackSuccess(true);
      // The doctor's answer goes into fields of its own and, like the doctor's stars, is not
      // tracked.
      if (isDoctor) return store({ doctorFeedback: feedback, doctorRating: rating, doctorRemarks: remarks });
      store({ patientFeedback: feedback, patientRating: rating, patientRemarks: remarks });
      trackEvent(SO_EVENT_NAMES.CONSULTATION_FEEDBACK_SUBMITTED, { rating, feedback, remarks });
    },
    onClose: () => setIsClosed(true),
  };
}
