import { logError } from '@/core/errors/logError';

import { postSO } from './soClient';

type Id = string | number;

export const POST_TYPE = { QUESTION: 1, ANSWER: 5 } as const;
type PostType = (typeof POST_TYPE)[keyof typeof POST_TYPE];

/** Each call toggles. A failure takes nothing back on the screen. */
function sendLike(id: Id, type: PostType | 'comment'): void {
  postSO('so/likes', { id, type }).catch((error: unknown) => logError(error, { context: 'sendLike', id }));
}

const LIKE_POST = [{}, { onLike: (id: Id, type: PostType) => sendLike(id, type) }] as const;
const LIKE_COMMENT = [{}, { onLikeComment: (id: Id) => sendLike(id, 'comment') }] as const;

export const useLikePost = () => LIKE_POST;
export const useLikeComment = () => LIKE_COMMENT;
