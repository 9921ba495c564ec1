import { NOT_AVAILABLE } from '@/stores/appointments';
import type { FormQuestionInstance } from '@/stores/form-questions';

import type { IChat, IChatState } from '../controller/useChatBox';

export const isPhotoStep = ({ question, uiType }: FormQuestionInstance = {}): boolean =>
  question === 'image_upload' || uiType === 'IMAGE_UPLOAD';

export const isSlotStep = ({ question }: FormQuestionInstance): boolean => question === 'book_slot';

export const isSlotAnswered = (chatData: readonly FormQuestionInstance[]): boolean =>
  chatData.some((step) => isSlotStep(step) && !!step.answer?.length);

export const isBusy = ({ isLoading, imageUploadComponentState }: IChatState): boolean =>
  isLoading || imageUploadComponentState.isLoading;

export const showsNext = ({ chatData, currentQuestion, shouldHideNextButtonAndAutoSubmit }: IChatState): boolean =>
  chatData.length > 0 && (!shouldHideNextButtonAndAutoSubmit || isPhotoStep(currentQuestion));

export function isNextDisabled(state: IChatState): boolean {
  const { currentQuestion, bsState } = state;
  if (isBusy(state)) return true;
  if (isPhotoStep(currentQuestion)) return state.imageUploadComponentState.uploadedImages.length === 0;
  const lacksSlot = bsState.isGetSlotsInProgress || bsState.bookSlotsPayload.slot === NOT_AVAILABLE;
  return state.isNextButtonDisabled || (isSlotStep(currentQuestion) && lacksSlot);
}

/** On a photo step it only uploads: the step's control answers when the photos have arrived. */
export function pressNext([{ currentQuestion, bsState }, actions]: IChat): Promise<boolean> {
  if (isPhotoStep(currentQuestion)) return actions.imageUploadComponentActions.onSubmit();
  return actions.onNextPressed(isSlotStep(currentQuestion) ? { bookSlotData: bsState.bookSlotsPayload } : {});
}
