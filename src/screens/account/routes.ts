import { record, type Sent, text, toggle } from '@/core/shape';
import { lazyScreen } from '@/navigation/lazyScreen';
import { ownPage, webAddress } from '@/navigation/links/ownPage';
import type { IRoute } from '@/navigation/routeTable';

type IWebPageParams = Sent<typeof import('./web-page/webPageParams').webPageParams> & { type?: string };

declare module '@/core/navigation/routeParams' {
  interface IRouteParams {
    WebPage: IWebPageParams;
    /** Tabs that show the same screen. */
    BottomTabWebPage: IWebPageParams;
    'WEBPAGE-TRACKER': IWebPageParams;
    BrowserPage: Sent<typeof import('./web-page/BrowserPage').browserPageParams>;
    OrderDetailsInterstitial: Sent<typeof import('./web-page/OrderDetailsInterstitial').linkParams>;
    MyProfileOrder: Sent<typeof import('./orders/Orders').ordersParams>;
    MyProfile: undefined;
    MyProfileEdit: Sent<typeof import('./profile/EditProfile/EditProfile').editProfileParams>;
    MyProfileAddress: Sent<typeof import('./profile/Address/Address').addressParams>;
    MyProfileWallet: undefined;
    MyProfileWalletTransactions: Sent<
      typeof import('./wallet/WalletTransactionsScreen/WalletTransactionsScreen').transactionsParams
    >;
    SavedPaymentMethods: undefined;
    MyProfileContactUs: undefined;
    MyProfileFAQ: undefined;
  }
}

const linkToPage = record({
  url: text,
  slug: text,
  from: text,
  trackerCode: text,
  forLumo: toggle,
  showHeader: toggle,
});

export const routes: readonly IRoute[] = [
  {
    name: 'WebPage',
    // Inside the app a foreign page could pass for ours.
    links(fields) {
      const { url: given, showHeader, ...params } = linkToPage(fields) ?? {};
      if (!given) return { name: 'WebPage', params };
      const url = ownPage(given);
      if (url) return { name: 'WebPage', params: { ...params, url, showHeader } };
      const foreign = webAddress(given);
      return foreign ? { name: 'BrowserPage', params: { url: foreign } } : undefined;
    },
    getComponent: lazyScreen(() => import('./web-page/WebPage').then(({ WebPage }) => WebPage)),
    place: 'both',
    otherOptions: { headerShown: false },
  },
  {
    name: 'BrowserPage',
    links: 'closed',
    getComponent: lazyScreen(() => import('./web-page/BrowserPage').then(({ BrowserPage }) => BrowserPage), {
      isTransparent: true,
    }),
    otherOptions: { headerShown: false, presentation: 'transparentModal', animation: 'none' },
  },
  {
    name: 'OrderDetailsInterstitial',
    links: { url: ownPage },
    getComponent: lazyScreen(() =>
      import('./web-page/OrderDetailsInterstitial').then(({ OrderDetailsInterstitial }) => OrderDetailsInterstitial),
    ),
    otherOptions: { headerShown: false },
  },
  {
    name: 'MyProfileOrder',
    links: {},
    getComponent: lazyScreen(() => import('./orders/Orders').then(({ Orders }) => Orders)),
    header: { title: 'My Orders', haveBackIcon: true },
  },
  {
    name: 'MyProfile',
    links: {},
    place: 'both',
    getComponent: lazyScreen(() => import('./profile/MyProfileScreen').then(({ MyProfileScreen }) => MyProfileScreen)),
    header: { title: 'Profile', haveBackIcon: true },
  },
  {
    name: 'MyProfileEdit',
    links: {},
    needsLogin: true,
    getComponent: lazyScreen(() => import('./profile/EditProfile').then(({ EditProfile }) => EditProfile)),
    header: { title: 'Edit Profile', haveBackIcon: true },
  },
  {
    name: 'MyProfileAddress',
    links: {},
    needsLogin: true,
    getComponent: lazyScreen(() => import('./profile/Address').then(({ Address }) => Address)),
    header: { title: 'My Addresses', haveBackIcon: true },
  },
  {
    name: 'MyProfileWallet',
    links: {},
    place: 'both',
    getComponent: lazyScreen(() => import('./wallet/Wallet').then(({ Wallet }) => Wallet)),
    header: { title: 'My Wallet', haveBackIcon: true },
  },
  {
    name: 'MyProfileWalletTransactions',
    links: {},
    needsLogin: true,
    getComponent: lazyScreen(() =>
      import('./wallet/WalletTransactionsScreen').then(({ WalletTransactionsScreen }) => WalletTransactionsScreen),
    ),
    header: { title: 'Transactions', haveBackIcon: true },
  },
  {
    name: 'SavedPaymentMethods',
    links: {},
    needsLogin: true,
    getComponent: lazyScreen(() =>
      import('./wallet/SavedPaymentMethods').then(({ SavedPaymentMethods }) => SavedPaymentMethods),
    ),
    header: { title: 'Payment Methods', haveBackIcon: true },
  },
  {
    name: 'MyProfileContactUs',
    links: {},
    getComponent: lazyScreen(() =>
      import('./support/contact/ContactUsPage').then(({ ContactUsPage }) => ContactUsPage),
    ),
    header: { title: 'Contact Us', haveBackIcon: true },
  },
  {
    name: 'MyProfileFAQ',
    links: {},
    getComponent: lazyScreen(() => import('./support/faq/FAQ').then(({ FAQ }) => FAQ)),
    otherOptions: { headerShown: false },
  },
];
