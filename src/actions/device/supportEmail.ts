import { Linking } from 'react-native';

import { GLOBAL_CONSTANT } from '@/config/brand-constants';
import { showToast } from '@/core/toast';

async function sendSupportEmail(mailLink: string = GLOBAL_CONSTANT.SUPPORT_MAIL): Promise<void> {
  try {
    await Linking.openURL(mailLink);
  } catch {
    showToast({ type: 'bad', text1: 'Make sure you have the email app installed on your device' });
  }
}

const actions = { sendSupportEmail };

export const useSendEmail = (): typeof actions => actions;
