import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { Platform, View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useHandleDeepLinkBackAction } from '@/navigation/links';
import { RootStackMount } from '@/navigation/root-stack/RootStackMount';
import { useClearDigitalWalletPoints } from '@/stores/app-utilities';
import { useOnBoardingFlowStore } from '@/stores/onboarding-flow';

import { AppContextProvider } from '../AppContextProvider';
import { getBottomIsland } from '../mounts';
import { generateStyles } from './RootNavigation.styles';
import { useCustomerData } from './useCustomerData';
import { useNavigationChange } from './useNavigationChange';
import { useSyncLocalAndRalCart } from './useSyncLocalAndRalCart';

/** All screens, clear of the phone's own bars, and what follows the customer's way through them. */
export function RootNavigation() {
  // The press of the back button goes to the last of these first.
  useHandleDeepLinkBackAction();
  useNavigationChange();
  useClearDigitalWalletPoints();
  useSyncLocalAndRalCart();
  useCustomerData();

  const styles = useThemedStyleSheet(generateStyles, useSafeAreaInsets().top);
  const [BottomIsland] = useState(getBottomIsland);
  // Screen readers would walk on into what the flow covers.
  const isCovered = useOnBoardingFlowStore(({ flowData, currentStep }) =>
    Object.hasOwn(flowData?.widgets ?? {}, flowData?.widgetOrder?.[currentStep] ?? ''),
  );
  return (
    <>
      {Platform.OS === 'android' && <StatusBar style="light" />}
      {Platform.OS !== 'web' && <View style={Platform.OS === 'ios' ? styles.appStatusBar : styles.androidStatusBar} />}
      <View aria-hidden={isCovered} style={styles.appBackground}>
        <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.screens}>
          <AppContextProvider>
            <RootStackMount />
            {BottomIsland && <BottomIsland />}
          </AppContextProvider>
        </SafeAreaView>
      </View>
    </>
  );
}
