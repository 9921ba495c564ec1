import { useEffect } from 'react';
import { Linking, Platform } from 'react-native';

import { defaultAppConfig, useAppConfig } from '@/config/appConfig';
import { logError } from '@/core/errors/logError';
import { filledText } from '@/core/shape';
import ForceUpdateView, { type IForceUpdateProps as IViewProps } from '@/lumo/src/components/common/ForceUpdate';
import { useAppLaunchStore } from '@/navigation/state';

export interface IForceUpdateProps extends Omit<IViewProps, 'actions'> {
  /** The app's page in the store. */
  url?: string;
}

async function openStorePage(url: string): Promise<void> {
  try {
    if (url && (await Linking.canOpenURL(url))) await Linking.openURL(url);
  } catch (error) {
    logError(error, { context: 'openStorePage' });
  }
}

export function ForceUpdate({ url = '', ...rest }: IForceUpdateProps) {
  return <ForceUpdateView {...rest} actions={{ onUpdateApp: () => void openStorePage(url) }} />;
}

/** The screen as the back end has written it. */
export function ForceUpdateScreen() {
  const forceUpdate = useAppConfig()?.forceUpdate;
  const storePage = Platform.OS === 'ios' ? 'iosStoreUrl' : 'playStoreUrl';
  // Without a navigator beneath it nobody else lifts the launch shell.
  useEffect(() => useAppLaunchStore.getState().setShowRootAppShell(false), []);
  // Without a label or an address there would be no way out.
  const builtIn = defaultAppConfig.forceUpdate;
  const { label, url, ...texts } = { ...forceUpdate?.data };
  return (
    <ForceUpdate
      {...texts}
      label={filledText(label) ?? builtIn.data.label}
      url={filledText(url) ?? filledText(forceUpdate?.[storePage]) ?? builtIn[storePage]}
    />
  );
}
