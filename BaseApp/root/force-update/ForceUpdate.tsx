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
  const { playStoreUrl, iosStoreUrl, data } = useAppConfig()?.forceUpdate ?? {};
  // Without a navigator beneath it nobody else lifts the launch shell.
  useEffect(() => useAppLaunchStore.getState().setShowRootAppShell(false), []);
  // Without a label there would be no button, and so no way out.
  const label = filledText(data?.label) ?? defaultAppConfig.forceUpdate.data.label;
  return <ForceUpdate url={Platform.OS === 'ios' ? iosStoreUrl : playStoreUrl} {...data} label={label} />;
}
