export { MessageComponent as default } from './MessageComponent';
