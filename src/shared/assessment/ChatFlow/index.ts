export { ChatFlow } from './ChatFlow';
export { MessageItem } from './MessageItem';
