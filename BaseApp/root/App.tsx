/*
 * Builds the root of the view tree: texts, gestures and error handling outside, then navigation,
 * the query cache and the app's own providers, and inside these the boot, the screens and the
 * overlays. Navigation reports back through its callbacks, which mark it as ready and record the
 * current screen. The mounts of the features are read on first render, so they have to be
 * installed before that.
 */
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { memo, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { useAppConfig } from '@/config/appConfig';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ModalTurnsProvider } from '@/lumo/src/components/common/AppModal';
import { type ITextCopies, LocalisationContext } from '@/lumo/src/localisation';
import { useLinking } from '@/navigation/links';
import { cleverTap } from '@/platform/marketing/clevertap';
import { userAttributes } from '@/session/user-attributes';

import { Boot } from '../boot';
import { ErrorHandler, handleNavigationError } from '../error-handler';
import { BaseComponent } from './BaseComponent';
import { recordCurrentScreen, reportCurrentScreen } from './currentScreen';
import { GestureRoot } from './GestureRoot';
import { KestroMount } from './KestroMount';
import { getOverlays, getSecondOpinionMount } from './mounts';
import { useNavigationContext } from './NavigationProvider';
import { queryCache } from './queryCache';
import { RootNavigation } from './RootNavigation';

function SecondOpinion() {
  // React calls the getter once and keeps the component it returns. A mount installed after the
  // first render isn't picked up.
  const [SecondOpinionMount] = useState(getSecondOpinionMount);
  // Only a plain true turns it on, so nothing shows while there is no configuration. A later
  // change of the setting mounts or removes it.
  const isEnabled = useAppConfig()?.enableSecondOpinion === true;
  return isEnabled && SecondOpinionMount ? <SecondOpinionMount /> : null;
}

function Overlays() {
  // The list is fixed for the life of this component, which is why a place in it can serve as the
  // key.
  const [overlays] = useState(getOverlays);
  return overlays.map((Overlay, place) => <Overlay key={place} />);
}

/** The root of the view tree once the launch is over. */
export const App = memo(function App({ textCopies }: { textCopies: ITextCopies }) {
  const { linkConfig } = useLinking();
  const { setIsNavigationReady } = useNavigationContext().actions;
  // `void` drops the returned value, as React would take anything an effect returns for its
  // clean-up function.
  useEffect(() => void userAttributes.handleFcmToken(), []);
  useEffect(() => {
    if (Platform.OS === 'ios') cleverTap.registerForPush();
  }, []);

  // Called for changes only, not for the first state, which `onReady` covers. Navigation therefore
  // counts as ready here from the first change on.
  function onStateChange() {
    setIsNavigationReady(true);
    recordCurrentScreen();
  }

  return (
    <LocalisationContext value={textCopies}>
      <GestureRoot>
        <ErrorHandler>
          <NavigationContainer
            ref={navigationRef}
            linking={linkConfig}
            onReady={reportCurrentScreen}
            onStateChange={onStateChange}
            onUnhandledAction={handleNavigationError}
          >
            <QueryClientProvider client={queryCache}>
              <BaseComponent>
                {/* Otherwise the first screen waits for the phone to measure its window once more. */}
                <SafeAreaProvider initialMetrics={initialWindowMetrics}>
                  <Boot />
                  {/* Around everything that can open a modal. */}
                  <ModalTurnsProvider>
                    <KestroMount>
                      <SecondOpinion />
                      <RootNavigation />
                    </KestroMount>
                    <Overlays />
                  </ModalTurnsProvider>
                </SafeAreaProvider>
              </BaseComponent>
            </QueryClientProvider>
          </NavigationContainer>
        </ErrorHandler>
      </GestureRoot>
    </LocalisationContext>
  );
});
