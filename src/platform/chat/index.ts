export { createChatService } from './chatService';
export type {
  CallStatus,
  IAttachment,
  ICall,
  ICallListener,
  IChatGroup,
  IChatMessage,
  IChatService,
  IChatUser,
  ICustomMessage,
  IMediaDraft,
  IMessageContent,
  ITextDraft,
} from './types';
