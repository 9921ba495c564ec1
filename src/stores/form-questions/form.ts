import { omit } from 'es-toolkit';

import type { IAppAction } from '@/core/actions';

import type { FormId, FormQuestionInstance, IAnswerRecord, IArrivingStep, OptionId } from './step';

type Fields = Readonly<Record<string, unknown>>;
type SelectedAnswers = Readonly<Record<string, readonly OptionId[]>>;

interface ITranscriptEntry {
  question?: string;
  answer: readonly string[];
  questionKey?: string;
}

/** The part of a request that comes from the customer's answers. */
export interface IFormProgress {
  questionNumber: number;
  question?: string;
  answer?: readonly string[] | '';
  selectedAnswers: SelectedAnswers;
  formId?: FormId | null;
  formQuestions?: { questions: readonly ITranscriptEntry[] };
  bookSlotData?: Fields;
  additionalInfo?: unknown;
}

/** One form as the phone holds it. */
export interface IForm {
  chatData: readonly FormQuestionInstance[];
  formQuestionsResponse?: FormQuestionInstance;
  formId: FormId | null;
  /** Null while the form runs; then what its screen is to do. */
  formComplete: readonly IAppAction[] | null;
  skipAnimationAndResetIndex: number | null;
  transcript: readonly ITranscriptEntry[];
  progress: IFormProgress;
}

/** The customer's own details are several steps under one id. */
const USER = 'user';

export const EMPTY_FORM: IForm = {
  chatData: [],
  formQuestionsResponse: undefined,
  formId: null,
  formComplete: null,
  skipAnimationAndResetIndex: null,
  transcript: [],
  progress: { questionNumber: 0, selectedAnswers: {} },
};

export const restarted = ({ transcript }: IForm): IForm => ({ ...EMPTY_FORM, transcript });

export function withNextStep(before: IForm, step: IArrivingStep): IForm {
  const form = step.resetForm ? restarted(before) : before;
  return {
    ...form,
    chatData: [...form.chatData, step],
    formQuestionsResponse: step,
    formId: step.finalFormId ?? null,
    formComplete: step.submitForm ? (step.actionsOnComplete ?? []) : null,
    progress: { ...form.progress, selectedAnswers: { ...form.progress.selectedAnswers, ...step.selectedAnswers } },
  };
}

export const withFirstStep = (form: IForm, step: IArrivingStep): IForm => ({
  ...withNextStep(restarted(form), step),
  chatData: [...(step.chatData ?? []), step],
  skipAnimationAndResetIndex: step.skipAnimationAndResetIndex || null,
});

export function withAnswer(form: IForm, answer: readonly IAnswerRecord[]): IForm {
  const step = form.chatData.at(-1);
  if (!step) return form;
  const entry = {
    question: step.questionMessage?.messages?.at(-1) || step.question,
    answer: answer.map(({ text = '' }) => text),
    questionKey: step.question,
  };
  return {
    ...form,
    transcript: [...form.transcript, entry],
    chatData: [...form.chatData.slice(0, -1), { ...step, answer }],
  };
}

/** Ready to ask for the step after the current one. Booking data, once given, goes with every later request. */
export function withRequestFor(
  form: IForm,
  ids: readonly OptionId[],
  bookSlotData = form.progress.bookSlotData,
): IForm {
  const { question, questionNumber = 1, additionalInfo } = form.formQuestionsResponse ?? {};
  const { selectedAnswers } = form.progress;
  const earlier = question === USER ? (selectedAnswers[USER] ?? []) : [];
  return {
    ...form,
    progress: {
      questionNumber,
      question,
      answer: form.transcript.at(-1)?.answer ?? '',
      selectedAnswers: question ? { ...selectedAnswers, [question]: [...ids, ...earlier] } : selectedAnswers,
      formId: form.formId,
      formQuestions: { questions: form.transcript },
      bookSlotData,
      additionalInfo,
    },
  };
}

/** One step back: that step is open again. */
export function undone(form: IForm): IForm {
  const previous = form.chatData.at(-2);
  const reopened = previous && omit(previous, ['answer']);
  const id = previous?.question ?? '';
  const { selectedAnswers } = form.progress;
  const details = id === USER && form.chatData.at(-1)?.option !== 1 ? selectedAnswers[USER] : undefined;
  return {
    ...form,
    chatData: reopened ? [...form.chatData.slice(0, -2), reopened] : [],
    formQuestionsResponse: reopened,
    transcript: form.transcript.slice(0, -1),
    progress: {
      ...form.progress,
      selectedAnswers: details ? { ...selectedAnswers, [USER]: details.slice(1) } : omit(selectedAnswers, [id]),
    },
  };
}
