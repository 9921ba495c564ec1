import { Linking } from 'react-native';

import { useAppConfigStore } from '@/config/appConfig';
import { GLOBAL_CONSTANT } from '@/config/brand-constants';
import { logError } from '@/core/errors/logError';
import { record, text } from '@/core/shape';
import { showAlert } from '@/platform/alert';

const { DEFAULT_MESSAGE, DEFAULT_NUMBER } = GLOBAL_CONSTANT.WHATSAPP;

const supportChat = record({ mobileNumber: text, message: text, errorTitle: text, errorMessage: text });

/** `number` when it is ten digits, without country code. */
export const validateMobileNumber = (number: unknown, fallback: string): string =>
  typeof number === 'string' && /^\d{10}$/.test(number) ? number : fallback;

/** What would end the text or not decode. The rest goes as it is, as WhatsApp takes it. */
const encode = (words: string) => words.replace(/[&#]|%(?![\da-f]{2})/gi, encodeURIComponent);

/** Opens a chat with the support, or with the number that a page names. */
export async function openWhatsAppChat(number?: unknown, message?: string): Promise<void> {
  const {
    mobileNumber = DEFAULT_NUMBER,
    message: defaultMessage = DEFAULT_MESSAGE,
    errorTitle = 'WhatsApp not Installed',
    errorMessage = 'Make sure Whatsapp installed on your device',
  } = supportChat(useAppConfigStore.getState().appConfig?.whatsApp) ?? {};
  const words = encode(message || defaultMessage);
  const link = `whatsapp://send?text=${words}&phone=91${validateMobileNumber(number, mobileNumber)}`;
  try {
    if (await Linking.canOpenURL(link)) return await Linking.openURL(link);
  } catch (error) {
    logError(error, { context: 'openWhatsAppChat' });
  }
  showAlert(errorTitle, errorMessage);
}

export const useWhatsAppShare = (): typeof openWhatsAppChat => openWhatsAppChat;
