export { createChatService } from './chatService';
export type {
  IAttachment,
  ICall,
  IChatGroup,
  IChatMessage,
  IChatService,
  IChatUser,
  ICustomMessage,
  IMessageContent,
  ITextDraft,
} from './types';
export { type ICallSettings, requestCallPermissions, VideoCall } from './videoCall';
