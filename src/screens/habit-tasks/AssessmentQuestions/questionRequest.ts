import { isEmptyObject } from 'es-toolkit';

import { API_URL } from '@/config/apiUrl';
import { postResource } from '@/core/http';
import {
  address,
  anyRecord,
  anything,
  converted,
  flag,
  identifier,
  list,
  needed,
  number,
  orElse,
  record,
  type Shaped,
  text,
} from '@/core/shape';

const answerOption = record({
  /** The answer's code. */
  option: needed(identifier),
  text,
  subText: text,
  /** These two take the place of the plain ones. */
  htmlText: text,
  htmlSubText: text,
  image: address,
  /** Shows in the mark while it is ticked. */
  checkboxImage: address,
  category: text,
  /** For the analytics. */
  value: anything,
  isSelected: flag,
});

const answerRow = converted(answerOption, (answer) => ({ ...answer, id: answer.option }));

export const questionRecord = record({
  text: orElse(text, ''),
  /** The key under which its answer is recorded. */
  question: orElse(text, ''),
  questionNumber: number,
  /** "text", "radio" or "checkbox". */
  input: text,
  options: orElse(list(answerRow), []),
  image: address,
  hideImage: flag,
  button: text,
  /** The closing step, which posts nothing and runs `buttonAction`. */
  submitForm: flag,
  buttonAction: record({ action: text, actionData: anyRecord }),
  analytics: record({ eventName: text, properties: anyRecord }),
  /** What the answers start from. Only the first question's counts. */
  condition: anyRecord,
});

export type Question = Shaped<typeof questionRecord>;
export type Answer = Shaped<typeof answerRow>;

export interface ISeries {
  taskId: string;
  type: string;
}

/** Empty for the first question. */
export interface IAnswersSoFar {
  questionNumber?: number;
  selectedAnswers?: Readonly<Record<string, unknown>>;
}

/** Rejects unless a question comes. An empty record is none. */
export async function fetchQuestion(series: ISeries, answers: IAnswersSoFar): Promise<Question> {
  const { isError, data } = await postResource(API_URL.ASSESSMENT_QUESTIONS(series), answers);
  const question = isError || isEmptyObject(data) ? undefined : questionRecord(data);
  if (!question) throw new Error('The questionnaire sent no question.');
  return question;
}
