import { noop } from 'es-toolkit';

import { logError } from '@/core/errors/logError';
import { isUnanswered, postResource } from '@/core/http';
import { isOffline } from '@/platform/network';
import { change, isChanging } from '@/session/changes';
import { watchCustomer } from '@/session/customer';

import {
  handleLikeAComment,
  handleLikeAQuestion,
  useLikedCommentsStore,
  useLikedQuestionsStore,
} from '../stores/idMaps';
import { soUrl } from './soClient';

type Id = string | number;

export const POST_TYPE = { QUESTION: 1, ANSWER: 5 } as const;
type PostType = (typeof POST_TYPE)[keyof typeof POST_TYPE] | 'comment';

const isShownLiked = (id: Id, type: PostType): boolean =>
  type === 'comment'
    ? useLikedCommentsStore.getState().likedComments[id] === true
    : useLikedQuestionsStore.getState().likedQuestions[id] === true;

function toggle(id: Id, type: PostType): void {
  if (type === 'comment') handleLikeAComment(id);
  else handleLikeAQuestion(id);
}

/** What the back end has of the posts whose likes are on their way. */
const known = new Map<string, boolean>();

/** The heart has been turned by now. It turns back when the like hasn't been taken, or can't have got through. */
async function sendLike(id: Id, type: PostType): Promise<void> {
  const what = `like ${type} ${id}` as const;
  const isLiked = isShownLiked(id, type);
  let hasFailed = false;
  const isTheirs = watchCustomer();
  if (!isChanging(what)) known.set(what, !isLiked);
  const outcome = await change({
    what,
    request: () =>
      postResource(soUrl('so/likes'), { id, type, isLiked }).catch(async (error: unknown) => {
        hasFailed = !isUnanswered(error) || (await isOffline());
        throw error;
      }),
    takeIn: () => true,
    refetch: noop,
    // Nothing tells what a customer likes, and a like that is sent again might be taken back by that.
    isMade: () => !hasFailed,
    failureText: 'We could not save your like. Please try again.',
  });
  if (outcome === 'done') known.set(what, isLiked);
  if (isChanging(what) || !isTheirs()) return;
  if (known.get(what) !== isShownLiked(id, type)) toggle(id, type);
  known.delete(what);
}

const onLike = (id: Id, type: PostType): void =>
  void sendLike(id, type).catch((error: unknown) => logError(error, { context: 'sendLike', id }));

const LIKE_POST = [{}, { onLike }] as const;
const LIKE_COMMENT = [{}, { onLikeComment: (id: Id) => onLike(id, 'comment') }] as const;

export const useLikePost = () => LIKE_POST;
export const useLikeComment = () => LIKE_COMMENT;
