import {
  address,
  amount,
  count,
  either,
  filledText,
  identifier,
  list,
  listOrNull,
  needed,
  oneOf,
  orElse,
  provided,
  record,
  type Shape,
  type Shaped,
  converted,
  text,
} from '@/core/shape';

import { mediaItem, soCta } from '../soCta';

const author = record({ id: identifier, doctorId: identifier, displayName: text, avatar: address });

const reply = record({ id: needed(identifier), answerBody: text, addedAt: text, likes: orElse(count, 0), author });
export type IReply = Shaped<typeof reply>;

/** Lists get `answerLabel` and `body`, and may get no more; the question's own page gets the rest. */
const answerItem = record({ ...reply.fields, id: identifier, answerLabel: text, body: text, comments: list(reply) });
export type AnswerItem = Shaped<typeof answerItem>;

/** An unanswered question may come with an empty record. */
const givenAnswer: Shape<AnswerItem> = converted(answerItem, (answer) =>
  answer.id !== undefined || answer.body || answer.answerBody ? answer : undefined,
);

/** Also what the search index holds. */
export const questionItem = record({
  id: needed(identifier),
  title: orElse(text, ''),
  category: text,
  questionBody: text,
  meta: record({ author, timeStamp: text, likeCount: count, replyCount: count }),
  answer: givenAnswer,
});
export type QuestionItem = Shaped<typeof questionItem>;

const bannerEntry = record({ type: needed(oneOf(['banner'])), banner: orElse(mediaItem, {}) });
type IBannerEntry = Shaped<typeof bannerEntry>;

export type IFeedEntry = QuestionItem | IBannerEntry;

/** An entry of a kind that the app doesn't know yet would be an empty card. */
const feedQuestion = provided(questionItem, ({ title, questionBody }) => Boolean(title || questionBody));

export const questionsPage = record({
  questions: needed(listOrNull<IFeedEntry>(either(bannerEntry, feedQuestion))),
  /** How many there are in all. */
  pages: orElse(count, 0),
});

const ctaBanner = record({
  title: filledText,
  text: list(filledText),
  backgroundImage: address,
  aspectRatio: orElse(amount, 4),
  cta: soCta,
});
export type ICtaBanner = Shaped<typeof ctaBanner>;

export const questionPage = record({ question: needed(questionItem), footerCta: list(soCta), ctaBanner });
export type IQuestionPage = Shaped<typeof questionPage>;
