import { filledText, needed, record } from '@/core/shape';

import { postSO, required } from './soClient';

export const chatToken = record({ authToken: needed(filledText) });

/** The back end gives one only for a patient of the customer's own. */
export const getChatToken = async (uid: string) => required(chatToken((await postSO('so/chat-token', { uid })).data));
