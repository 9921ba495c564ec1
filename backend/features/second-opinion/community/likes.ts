import { ok, refuse } from '../../../answers.ts';
import { newCustomers } from '../../../customers.ts';
import { record } from '../../../requests.ts';
import type { Feature } from '../../../site.ts';
import { communityOf, type Post, type Question } from './questionRecords.ts';

/** What a like of each type can be meant for. */
function postsOf(question: Question, type: unknown): readonly Post[] {
  if (type === 1) return [question];
  if (!question.answer) return [];
  if (type === 5) return [question.answer];
  return type === 'comment' ? question.answer.replies : [];
}

export const likes: Feature = (site) => {
  const { questions } = communityOf(site);
  const { whoAsks } = site.shared(newCustomers);
  site.pages.post('/so/likes', record, (c) => {
    const { id, type, isLiked } = c.req.valid('json');
    const post = questions.flatMap((it) => postsOf(it, type)).find((it) => String(it.id) === String(id));
    if (!post) return refuse(c, 404, 'There is no such post.');
    if (typeof isLiked !== 'boolean') return refuse(c, 400, 'Please say whether you like it.');
    // A guest's is taken too, but nothing tells one guest from another.
    const customer = whoAsks(c);
    if (customer && isLiked) post.likedBy.add(customer.id);
    else if (customer) post.likedBy.delete(customer.id);
    return ok(c);
  });
};
