export {
  AppUtilitiesContext,
  AppUtilitiesProvider,
  defaultAppUtilities,
  type IAppUtilities,
  useAppUtilities,
} from './AppUtilitiesContext';
export { useClearDigitalWalletPoints, useDigitalWallet } from './digitalWallet';
export { useHomePageRefetch } from './useHomePageRefetch';
export type { IPDPConfig } from './pdpConfig';
export { usePDPConfig } from './usePDPConfig';
