import type { Context } from 'hono';

import type { Sent } from '@/core/shape';
import type { questionItem } from '@/packages/second-opinion/shell/data/questionShapes';

import { newCustomers } from '../../../customers.ts';
import { avatarOf } from '../../../data/experts.ts';
import type { Site } from '../../../site.ts';
import type { Post, Question } from './questionRecords.ts';

export interface Reader {
  origin: string;
  /** Absent for a guest. */
  customerId?: string;
}

export const readerOf = ({ shared }: Site, c: Context): Reader => ({
  origin: new URL(c.req.url).origin,
  customerId: shared(newCustomers).whoAsks(c)?.id,
});

export const PAGE_SIZE = 10;

/** Pages count from 1; one beyond the last is empty. */
export function pageOf<T>(all: readonly T[], asked: string | undefined): T[] {
  const page = Math.max(1, Math.trunc(Number(asked)) || 1);
  return all.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE);
}

function ageOf({ daysAgo }: Post): string {
  if (daysAgo < 2) return daysAgo === 0 ? 'Today' : 'Yesterday';
  return daysAgo < 14 ? `${daysAgo} days ago` : `${Math.floor(daysAgo / 7)} weeks ago`;
}

/** The app adds the reader's own like. */
const likesOf = ({ likes, likedBy }: Post, { customerId }: Reader) =>
  likes + [...likedBy].filter((id) => id !== customerId).length;

/** As the lists and the search index show a question. */
export const listedQuestion = (question: Question, reader: Reader) =>
  ({
    id: question.id,
    title: question.title,
    category: question.category,
    questionBody: question.body,
    meta: {
      author: { id: question.author.id, displayName: question.author.name },
      timeStamp: ageOf(question),
      likeCount: likesOf(question, reader),
      replyCount: question.answer?.replies.length ?? 0,
    },
    answer: question.answer && {
      id: question.answer.id,
      answerLabel: `${question.answer.author.name} answered`,
      body: question.answer.body,
    },
  }) satisfies Sent<typeof questionItem>;

const shownPost = (post: Post, reader: Reader) => ({
  id: post.id,
  answerBody: post.body,
  addedAt: ageOf(post),
  likes: likesOf(post, reader),
  author: { id: post.author.id, displayName: post.author.name, avatar: avatarOf(post.author.name, reader.origin) },
});

/** As its own page shows it. */
export function wholeQuestion(question: Question, reader: Reader) {
  const { answer } = question;
  const shown = answer && shownPost(answer, reader);
  return {
    ...listedQuestion(question, reader),
    answer: shown && {
      ...shown,
      author: { ...shown.author, doctorId: shown.author.id },
      comments: answer.replies.map((reply) => shownPost(reply, reader)),
    },
  } satisfies Sent<typeof questionItem>;
}
