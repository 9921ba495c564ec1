import { type BrandCode, getCurrentBrand } from '../brand/currentBrand';
import { BUILD_SETTINGS } from '../buildSettings';
import { imageUrl, ORIGINS } from '../origins';

interface IBrandWording {
  name: string;
  wallet: string;
  emptyCart: string;
  /** The brand's name as the owner of its platforms. */
  owner: string;
  defaultCategory: string;
}

const createConstants = (brand: BrandCode, { name, wallet, emptyCart, owner, defaultCategory }: IBrandWording) => ({
  MY_PROFILE: { WALLET: wallet },
  BRAND_FULL_NAME: name,
  /** The web site's host, without scheme. */
  PRODUCT: { DEFAULT_URL: ORIGINS.site.replace(/^.*:\/\//, '') },
  CART: { EMPTY_CART_TITLE: emptyCart, SHOWS_CATEGORY_TITLES: brand !== 'YL' },
  /** A link that opens the mail app. */
  SUPPORT_MAIL: `mailto:${BUILD_SETTINGS.SUPPORT_MAIL}`,
  WHATSAPP: {
    DEFAULT_MESSAGE: `[${brand} App] Hey! Need help with ${name}.`,
    /** Ten digits, without country code. */
    DEFAULT_NUMBER: BUILD_SETTINGS.SUPPORT_NUMBER,
  },
  DELETE_ACCOUNT: {
    label: 'Delete User Account',
    bottomsheet: {
      title: 'Delete account permanently',
      subtitle: `Deleting your account will mean losing of all data so far including consultations, order history and more across ${owner} platforms. Delete only if necessary.`,
    },
  },
  SHOP: { FALLBACK_URL: imageUrl('logo') },
  DEFAULT_CATEGORY: defaultCategory,
});

export type IBrandConstants = ReturnType<typeof createConstants>;

export const ZV_CONSTANT = createConstants('ZV', {
  name: 'Zorvan',
  wallet: 'ZV Wallet',
  emptyCart: 'Start your wellness journey today',
  owner: 'Zorvan’',
  defaultCategory: 'hair',
});

export const YL_CONSTANT = createConstants('YL', {
  name: 'Our Yulani',
  wallet: 'Wallet',
  emptyCart: "Get started with your Kids's wellness today!",
  owner: 'Our Yulani’',
  defaultCategory: 'nutrition',
});

export const RV_CONSTANT = createConstants('RV', {
  name: 'Ravelle',
  wallet: 'RV Wallet',
  emptyCart: 'Get started with your wellness today!',
  owner: 'Ravelle’s',
  defaultCategory: 'hair',
});

/** The running brand's texts and addresses. */
export const GLOBAL_CONSTANT: IBrandConstants = { ZV: ZV_CONSTANT, YL: YL_CONSTANT, RV: RV_CONSTANT }[
  getCurrentBrand()
];

export const useGlobalConstant = (): IBrandConstants => GLOBAL_CONSTANT;
