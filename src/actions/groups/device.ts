import { textOf } from '@/lumo/src/utils/serverData';

import { type ActionData, type IActionTable, lazyAction } from '../actionTable';
import { openWhatsAppChat } from '../device';

async function play({ type, url, duration }: ActionData): Promise<void> {
  const { handleSound } = await import('@/utils/feedback');
  handleSound({
    type: type === undefined ? undefined : textOf(type),
    url: textOf(url),
    duration: typeof duration === 'number' ? duration : 0,
  });
}

export const deviceActions: IActionTable = {
  OPEN_WHATSAPP_CHAT: ({ phoneNumber, whatsappMessage }) => openWhatsAppChat(phoneNumber, textOf(whatsappMessage)),
  REQUEST_CAMERA_PERMISSION: lazyAction(() =>
    import('@/platform/camera').then(({ requestCameraPermission }) => requestCameraPermission),
  ),
  SOUND: play,
};
