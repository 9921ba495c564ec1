import { textOf } from '@/lumo/src/utils/serverData';
import { requestCameraPermission } from '@/platform/camera';
import { handleSound } from '@/utils/feedback';

import type { ActionData, IActionTable } from '../actionTable';
import { openWhatsAppChat } from '../device';

function play({ type, url, duration }: ActionData): void {
  handleSound({
    type: type === undefined ? undefined : textOf(type),
    url: textOf(url),
    duration: typeof duration === 'number' ? duration : 0,
  });
}

export const deviceActions: IActionTable = {
  OPEN_WHATSAPP_CHAT: ({ phoneNumber, whatsappMessage }) => openWhatsAppChat(phoneNumber, textOf(whatsappMessage)),
  REQUEST_CAMERA_PERMISSION: requestCameraPermission,
  SOUND: play,
};
