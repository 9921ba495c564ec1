import { requireOptionalNativeModule } from 'expo';
import { Platform } from 'react-native';

interface IInAppUpdateModule {
  checkUpdate: () => void;
}

/** Has the store look for a newer version, and offer it. Only Android can, in builds with the native module. */
export function checkUpdate(): void {
  if (Platform.OS !== 'android') return;
  requireOptionalNativeModule<IInAppUpdateModule>('InAppUpdateModule')?.checkUpdate();
}
