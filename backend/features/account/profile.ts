import type { Sent } from '@/core/shape';
import type { editProfileParams } from '@/screens/account/profile/EditProfile/EditProfile';
import type { profileMenu } from '@/screens/account/profile/MyProfileScreen/profileMenu';

import { ok } from '../../answers.ts';
import { newCustomers } from '../../customers.ts';
import type { Feature } from '../../site.ts';

const EDIT_PROFILE = {
  data: {
    deleteAccountCta: {
      text: 'Delete User Account',
      link: { action: 'OPEN_BOTTOM_SHEET', actionData: { type: 'OPEN_DELETE_ACCOUNT_BOTTOMSHEET' } },
    },
  },
} satisfies Sent<typeof editProfileParams>;

function menu(origin: string) {
  const entry = (icon: string, title: string, subtitle: string) => ({
    title,
    subtitle,
    image: `${origin}/images/icons/${icon}.svg`,
  });
  const opens = (path: string, params?: object) => ({ action: 'APP_NAV', actionData: { path, ...params } });
  return {
    tabs: [
      {
        ...entry('person', 'Hi #{firstName} #{lastName}', '+91 #{phoneNumber}'),
        ...opens('MyProfileEdit', EDIT_PROFILE),
      },
      { ...entry('parcel', 'My Orders', 'Track, cancel or order again'), ...opens('MyProfileOrder') },
      {
        ...entry('wallet', 'My Wallet', 'Balance: ₹#{walletPoints}'),
        identifier: 'WALLET',
        ...opens('MyProfileWallet'),
      },
      { ...entry('pin', 'My Addresses', 'Where your parcels go'), ...opens('MyProfileAddress') },
      { ...entry('card', 'Payment Methods', 'Your saved cards'), ...opens('SavedPaymentMethods') },
      { ...entry('tag', 'My Bookmarks', 'Answers that you have saved'), ...opens('SOBookmarks') },
      { ...entry('edit', 'My Questions', 'What you have asked our doctors'), ...opens('SOMyQuestions') },
      { ...entry('question', 'FAQs', 'Answers to common questions'), ...opens('MyProfileFAQ') },
      { ...entry('mail', 'Contact Us', 'Help with an order or a consultation'), ...opens('MyProfileContactUs') },
      { ...entry('chat', 'Chat With Us', 'Every day from 9 am to 9 pm'), action: 'CONTACT_SUPPORT' },
      {
        ...entry('test', 'Privacy Policy', 'How we look after your data'),
        ...opens('WebPage', { url: `${origin}/privacy-policy` }),
      },
    ],
  } satisfies Sent<typeof profileMenu>;
}

/** The account's menu. The app fills in what it knows of the customer. */
export const profile: Feature = ({ api, shared }) => {
  api.get('/page/my-profile-config', shared(newCustomers).only, (c) => ok(c, menu(new URL(c.req.url).origin)));
};
