import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

export const routes: readonly IRoute[] = [
  {
    name: 'WebPage',
    getComponent: lazyScreen(() => import('./web-page/WebPage').then(({ WebPage }) => WebPage)),
    place: 'both',
    otherOptions: { headerShown: false },
  },
  {
    name: 'OrderDetailsInterstitial',
    getComponent: lazyScreen(() =>
      import('./web-page/OrderDetailsInterstitial').then(({ OrderDetailsInterstitial }) => OrderDetailsInterstitial),
    ),
    otherOptions: { headerShown: false },
  },
  {
    name: 'MyProfileOrder',
    getComponent: lazyScreen(() => import('./orders/Orders').then(({ Orders }) => Orders)),
    header: { title: 'My Orders', haveBackIcon: true },
  },
  {
    name: 'MyProfile',
    place: 'both',
    getComponent: lazyScreen(() => import('./profile/MyProfileScreen').then(({ MyProfileScreen }) => MyProfileScreen)),
    header: { title: 'Profile', haveBackIcon: true },
  },
  {
    name: 'MyProfileEdit',
    getComponent: lazyScreen(() => import('./profile/EditProfile').then(({ EditProfile }) => EditProfile)),
    header: { title: 'Edit Profile', haveBackIcon: true },
  },
  {
    name: 'MyProfileAddress',
    getComponent: lazyScreen(() => import('./profile/Address').then(({ Address }) => Address)),
    header: { title: 'My Addresses', haveBackIcon: true },
  },
  {
    name: 'MyProfileWallet',
    place: 'both',
    getComponent: lazyScreen(() => import('./wallet/Wallet').then(({ Wallet }) => Wallet)),
    header: { title: 'My Wallet', haveBackIcon: true },
  },
  {
    name: 'MyProfileWalletTransactions',
    getComponent: lazyScreen(() =>
      import('./wallet/WalletTransactionsScreen').then(({ WalletTransactionsScreen }) => WalletTransactionsScreen),
    ),
    header: { title: 'Transactions', haveBackIcon: true },
  },
  {
    name: 'SavedPaymentMethods',
    getComponent: lazyScreen(() =>
      import('./wallet/SavedPaymentMethods').then(({ SavedPaymentMethods }) => SavedPaymentMethods),
    ),
    header: { title: 'Payment Methods', haveBackIcon: true },
  },
  {
    name: 'MyProfileContactUs',
    getComponent: lazyScreen(() =>
      import('./support/contact/ContactUsPage').then(({ ContactUsPage }) => ContactUsPage),
    ),
    header: { title: 'Contact Us', haveBackIcon: true },
  },
  {
    name: 'MyProfileFAQ',
    getComponent: lazyScreen(() => import('./support/faq/FAQ').then(({ FAQ }) => FAQ)),
    otherOptions: { headerShown: false },
  },
];
