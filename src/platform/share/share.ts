import { Linking, Platform, Share as systemShare } from 'react-native';

export interface IShareOptions {
  title?: string;
  message?: string;
  url?: string;
}

/** How an app takes a text without the system's sheet. */
const APP_LINKS = {
  whatsapp: 'whatsapp://send?text=',
  sms: Platform.OS === 'ios' ? 'sms:&body=' : 'sms:?body=',
  email: 'mailto:?body=',
};

export interface ISingleShareOptions extends IShareOptions {
  /** The one app to share into. */
  social: keyof typeof APP_LINKS;
}

const textOf = ({ message, url }: IShareOptions) => [message, url].filter(Boolean).join(' ');

export const Share = {
  /** The system's share sheet. Resolves to whether something was shared. */
  async open({ title, message, url }: IShareOptions): Promise<boolean> {
    // Android's sheet takes no address beside the text.
    const isText = !url || Platform.OS === 'android';
    const content = isText ? { title, message: textOf({ message, url }) } : { title, message, url };
    const outcome: { action: string } | undefined = await systemShare.share(content);
    // A browser says nothing when all went well.
    return outcome?.action !== systemShare.dismissedAction;
  },

  /** Rejects when the phone hasn't the app. */
  async shareSingle({ social, ...options }: ISingleShareOptions): Promise<boolean> {
    await Linking.openURL(APP_LINKS[social] + encodeURIComponent(textOf(options)));
    return true;
  },
};
