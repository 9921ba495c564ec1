import { getCurrentBrand } from '@/config/brand';
import type { FormQuestionInstance, IAnswerRecord } from '@/stores/form-questions';
import { analytics } from '@/utils/analytics';

import type { IChat } from '../controller/useChatBox';

const listsOf = (records: readonly IAnswerRecord[] = []) => ({
  answer: records.map(({ text }) => text),
  option: records.map(({ option }) => option),
});

/** The answer as events carry it. */
export function joined(records: readonly IAnswerRecord[]) {
  const { answer, option } = listsOf(records);
  return { answer: answer.join(','), option: option.join(',') };
}

export const undoneAnswer = (step?: FormQuestionInstance) => ({ question: step?.question, ...listsOf(step?.answer) });

/** A detail of the customer, named by the question that asked for it. */
export const detailOf = ({ questionMessage }: FormQuestionInstance, value = '') => ({
  [questionMessage?.messages?.[0] ?? '']: value,
});

/** The name among the customer's details, and "yes" to the instant call. */
export const isFirstOption = ({ option }: IAnswerRecord): boolean => Number(option) === 1;

/** Where an option leads that answers nothing, as the event switch takes it. */
export const linkOf = ({ link }: IAnswerRecord) =>
  [link?.action ?? '', { ...link?.appNavigationData, shouldReplace: true }] as const;

/** For the booking, whichever kind it will be. */
export function keepLanguage([, actions]: IChat, language: string): void {
  actions.onUpdateAdditionalDetails({ bookSlotData: { language } });
  actions.setSelectedLanguage(language);
  analytics.push({ commsDaLanguage: { language } });
}

/** The booking goes with the answer that is about to be sent. */
export function askForInstantCall([{ additionalDetails, selectedCategory }, actions]: IChat): void {
  const booking = { language: additionalDetails?.language, category: [selectedCategory], brand: getCurrentBrand() };
  actions.updateRequestBody([], { immediate: true, ...booking });
  analytics.push({ commsDaInstantSelected: { iaSelected: 'Yes' } });
}
