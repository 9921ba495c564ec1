/*
 * Decides from the chat's state whether the Next button shows, whether it can be pressed and what
 * a press does. Only pressNext has an effect, through the chat's actions; the rest just read what
 * they are given.
 */
import { NOT_AVAILABLE } from '@/stores/appointments';
import type { FormQuestionInstance } from '@/stores/form-questions';

import type { IChat, IChatState } from '../controller/useChatBox';

/**
 * The default lets a caller without a step ask too: undefined gives false.
 */
export const isPhotoStep = ({ question, uiType }: FormQuestionInstance = {}): boolean =>
  question === 'image_upload' || uiType === 'IMAGE_UPLOAD';

export const isSlotStep = ({ question }: FormQuestionInstance): boolean => question === 'book_slot';

/**
 * A slot step counts as answered only with a non-empty answer.
 */
export const isSlotAnswered = (chatData: readonly FormQuestionInstance[]): boolean =>
  chatData.some((step) => isSlotStep(step) && !!step.answer?.length);

export const isBusy = ({ isLoading, imageUploadComponentState }: IChatState): boolean =>
  isLoading || imageUploadComponentState.isLoading;

export const showsNext = ({ currentQuestion, shouldHideNextButtonAndAutoSubmit }: IChatState): boolean =>
  !shouldHideNextButtonAndAutoSubmit || isPhotoStep(currentQuestion);

/** A photo step with a photo keeps it enabled, also during the upload unless it `restsDuringUpload`. */
export function isNextDisabled(state: IChatState, restsDuringUpload = false): boolean {
  const { currentQuestion, bsState } = state;
  const { uploadedImages, isLoading: isUploading } = state.imageUploadComponentState;
  if (isPhotoStep(currentQuestion)) return uploadedImages.length === 0 || (restsDuringUpload && isUploading);
  // Has to follow the photo check: isBusy is also true during an upload, which would disable a
  // photo step that may stay enabled.
  if (isBusy(state)) return true;
  // A slot step waits while slots are being fetched, and for as long as the payload's slot is
  // NOT_AVAILABLE.
  const lacksSlot = bsState.isGetSlotsInProgress || bsState.bookSlotsPayload.slot === NOT_AVAILABLE;
  return state.isNextButtonDisabled || (isSlotStep(currentQuestion) && lacksSlot);
}

/** On a photo step it only uploads: the step's control answers when the photos have arrived. */
export function pressNext([{ currentQuestion, bsState }, actions]: IChat): Promise<boolean> {
  if (isPhotoStep(currentQuestion)) return actions.imageUploadComponentActions.onSubmit();
  return actions.onNextPressed(isSlotStep(currentQuestion) ? { bookSlotData: bsState.bookSlotsPayload } : {});
}
