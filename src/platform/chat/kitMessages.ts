import type { CometChat } from '@cometchat/chat-sdk-react-native';

import type { IChatMessage, IChatUser, ICustomMessage, IMessageContent } from './types';

const MEMBER_ACTIONS = ['joined', 'left', 'added', 'kicked'] as const;

/** Against what its types say, the kit now and then has nobody. */
export const readUser = (user?: CometChat.User): IChatUser => ({
  uid: user?.getUid() ?? '',
  name: user?.getName() ?? '',
  avatar: user?.getAvatar(),
});

function readContent(message: CometChat.BaseMessage): IMessageContent | undefined {
  // Only some senders choose an id, and the conversation tells messages apart by it.
  const place = { guid: message.getReceiverId(), muid: message.getMuid() || String(message.getId()) };
  const type = message.getType();
  if (type === 'text')
    return { ...place, category: 'message', type, text: (message as CometChat.TextMessage).getText() };
  if (type === 'image' || type === 'video' || type === 'file' || type === 'audio') {
    const data = message.getData() as { url?: string; attachments?: { url?: string; name?: string }[] } | undefined;
    const { url = data?.url, name } = data?.attachments?.[0] ?? {};
    return url ? { ...place, category: 'message', type, attachment: { url, name } } : undefined;
  }
  if (type !== 'groupMember') return undefined;
  const notice = message as CometChat.Action;
  const action = MEMBER_ACTIONS.find((known) => known === notice.getAction());
  const member = notice.getActionOn() as ReturnType<typeof notice.getActionOn> | undefined;
  const actionOn = member && 'getUid' in member ? readUser(member) : undefined;
  return action && { ...place, category: 'action', type, action, actionOn, message: notice.getMessage() };
}

/** Nothing for what a conversation can't show: other kinds, deleted ones, and those that are for no group. */
export function readMessage(message: CometChat.BaseMessage): IChatMessage | undefined {
  if (message.getReceiverType() !== 'group' || message.getDeletedAt()) return undefined;
  const content = readContent(message);
  if (!content) return undefined;
  // The service sends the id as a text, and the time in seconds.
  const sentAt = new Date(message.getSentAt() * 1000).toISOString();
  return { ...content, id: Number(message.getId()), sender: readUser(message.getSender()), sentAt };
}

export const readCustomMessage = (message: CometChat.CustomMessage): ICustomMessage => ({
  receiverId: message.getReceiverId(),
  type: message.getType(),
  customData: (message.getCustomData() ?? {}) as ICustomMessage['customData'],
  sender: readUser(message.getSender()),
});
