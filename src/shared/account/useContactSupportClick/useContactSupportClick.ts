import { useSendEmail, useWhatsAppShare } from '@/actions/device';

/** The back end names these too, and may name one that the app doesn't know. */
export type SupportKind = 'WHATSAPP' | 'EMAIL' | (string & {});

/** Opens the way to the support that the customer has picked. */
export function useContactSupportClick() {
  const openWhatsApp = useWhatsAppShare();
  const { sendSupportEmail } = useSendEmail();

  function onContactSupportClick(kind: SupportKind): void {
    if (kind === 'WHATSAPP') void openWhatsApp();
    if (kind === 'EMAIL') void sendSupportEmail();
  }

  return { onContactSupportClick };
}
