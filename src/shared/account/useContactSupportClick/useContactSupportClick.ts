import { Platform } from 'react-native';

import { useSendEmail, useWhatsAppShare } from '@/actions/device';
import { useAppConfig } from '@/config/appConfig';

import { useGokwikChat } from './useGokwikChat';

/** The back end names these too, and may name one that the app doesn't know. */
export type SupportKind = 'WHATSAPP' | 'EMAIL' | (string & {});

/** Opens the way to the support that the customer has picked. */
export function useContactSupportClick() {
  const openWhatsApp = useWhatsAppShare();
  const { sendSupportEmail } = useSendEmail();
  const { openChat } = useGokwikChat();
  const hasChat = useAppConfig()?.isTellephantChatEnabled === true && Platform.OS === 'android';

  function startChatting(): void {
    const hasOpened = hasChat && openChat();
    if (!hasOpened) void openWhatsApp();
  }

  function onContactSupportClick(kind: SupportKind): void {
    if (kind === 'WHATSAPP') startChatting();
    if (kind === 'EMAIL') void sendSupportEmail();
  }

  return { onContactSupportClick };
}
