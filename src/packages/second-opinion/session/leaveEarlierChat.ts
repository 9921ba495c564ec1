import { endEarlierLogin } from './chatSession';
import { handOverChatParts } from './handOverChatParts';

/** Needs neither the package's mount nor its configuration: a login may lapse before there is either. */
export function leaveEarlierChat(appId: string): Promise<void> {
  handOverChatParts();
  return endEarlierLogin(appId);
}
