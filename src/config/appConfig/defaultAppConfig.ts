import { toMerged } from 'es-toolkit';

import { bundleIdFor } from '@/platform/device/bundleId';

import { type BrandCode, getCurrentBrand } from '../brand/currentBrand';
import { BUILD_SETTINGS } from '../buildSettings';
import { imageUrl } from '../origins';
import type { IAppConfig } from './IAppConfig';

const createAppConfig = (brand: BrandCode, name: string) =>
  ({
    logo: `${imageUrl('logo')}?tr=w-400`,
    forceUpdate: {
      android: { major: 1, minor: 0, patch: 35 },
      ios: { major: 1, minor: 0 },
      data: {
        title: 'We are better than ever!',
        description: `The current version of this ${name} app is no longer supported. Please update the app and keep up with your wellness!`,
        label: 'Update App',
        image: imageUrl('update'),
      },
      playStoreUrl: `https://play.google.com/store/apps/details?id=${bundleIdFor(brand, 'PRODUCTION')}`,
      iosStoreUrl: 'https://apps.apple.com/',
    },
    bottomTabs: {
      initialRoute: 'Home',
      tabs: [
        {
          name: 'Home',
          isEnable: true,
          header: { title: 'Home', topIcons: ['SEARCH', 'PROFILE', 'CART'], haveLogo: true },
        },
        { name: 'Shop', isEnable: true, header: { title: 'Shop', topIcons: ['SEARCH', 'CART'], haveLogo: false } },
      ],
    },
    whatsApp: {
      mobileNumber: BUILD_SETTINGS.SUPPORT_NUMBER,
      message: `[${brand} App] Hey! Need help with ${name}.`,
      errorTitle: 'WhatsApp not Installed',
      errorMessage: 'Make sure Whatsapp installed on your device',
    },
    onboarding: { buttonText: 'SKIP', onboardingButtonText: 'Begin your wellness journey', carousalData: [] },
    pdp: {
      whatsAppNumber: BUILD_SETTINGS.SUPPORT_NUMBER,
      whatsAppMessage: `[${brand} App] Hey! I would like to know about \${product_name}.`,
    },
    login: { mobileNumberPattern: String.raw`^(\+91)?(\+91 )?[6-9]\d{9}$` },
    community: { isLoggingFirstRequired: true },
    colors: { categoryColors: {} },
    cart: { atcDelay: 150 },
    unAuthorizedRegex: '',
    pageError: {
      title: 'Oops! Lost your way?',
      subtitle: 'No worries! Hit refresh so we can get back to reaching your goals one small step at a time.',
      ctaLabel: 'Refresh',
      image: imageUrl('page-error'),
    },
    enableNewWallet: true,
    showInAppReviewModal: true,
  }) satisfies IAppConfig;

type IDefaultAppConfig = ReturnType<typeof createAppConfig> & Pick<IAppConfig, 'goKwikAddressesConfig'>;

export const ZV_APP_CONFIG_DATA: IDefaultAppConfig = {
  ...createAppConfig('ZV', 'Zorvan'),
  goKwikAddressesConfig: {
    isEnabled: true,
    goKwikAddressesIcon: {
      icon: imageUrl('gokwik'),
      label: 'powered by Gokwik',
      description: 'We have fetched some of your previously saved addresses',
    },
  },
};

export const YL_APP_CONFIG_DATA: IDefaultAppConfig = createAppConfig('YL', 'Yulani');

export const RV_APP_CONFIG_DATA: IDefaultAppConfig = toMerged(createAppConfig('RV', 'Ravelle'), {
  logo: `${imageUrl('logo')}?tr=w-800`,
  forceUpdate: { android: { major: 0 } },
  whatsApp: { errorMessage: 'Make sure Whatsapp is installed on your device' },
});

/** The running brand's configuration as it was when this version of the app was built. */
export const defaultAppConfig: IDefaultAppConfig = {
  ZV: ZV_APP_CONFIG_DATA,
  YL: YL_APP_CONFIG_DATA,
  RV: RV_APP_CONFIG_DATA,
}[getCurrentBrand()];

export const { forceUpdate: forceUpdateData, onboarding } = defaultAppConfig;
export const bottomTabsConfigData = defaultAppConfig.bottomTabs.tabs;
