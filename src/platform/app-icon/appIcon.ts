import { requireOptionalNativeModule } from 'expo';

interface IAppIconModule {
  changeIcon?: (name: string) => Promise<void>;
  getIcon?: () => Promise<string>;
}

/** Switches the launcher's icon. Builds without the native module, and browsers, offer neither operation. */
export const getAppIconModule = (): IAppIconModule =>
  requireOptionalNativeModule<IAppIconModule>('UpdateAppIcon') ?? {};
