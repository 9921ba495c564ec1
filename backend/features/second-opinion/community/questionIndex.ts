import type { Site } from '../../../site.ts';
import { communityOf } from './questionRecords.ts';
import { listedQuestion } from './questionViews.ts';

/** The index passes over them, so that a question in other words is found too. */
const STOP_WORDS = new Set(
  'a about am an and are can do does for get have how i in is it me my of on should stop the to what why with'.split(
    ' ',
  ),
);

/** The community's questions as the search service holds them. */
export const questionIndex = (site: Site) => ({
  stopWords: STOP_WORDS,
  records: (origin: string) =>
    communityOf(site).questions.map((question) => ({
      text: [question.title, question.category, question.body].join(' '),
      // The service doesn't know who asks, and the app adds the reader's own like.
      hit: { objectID: String(question.id), ...listedQuestion({ ...question, likedBy: new Set() }, { origin }) },
    })),
});
