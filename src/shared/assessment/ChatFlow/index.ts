export { ChatFlow, type IChatMessage } from './ChatFlow';
export { MessageItem } from './MessageItem';
