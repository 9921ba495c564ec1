import { NavigationContainer } from '@react-navigation/native';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { navigationRef } from '@/core/navigation/navigationRef';
import { ModalTurnsProvider } from '@/lumo/src/components/common/AppModal';
import { MemoizedCustomToast } from '@/lumo/src/components/common/Toast';
import { type ITextCopies, LocalisationContext } from '@/lumo/src/localisation';
import { ThemeSetter } from '@/lumo/src/theme/ThemeSetter';
import { RootStackMount } from '@/navigation/root-stack/RootStackMount';

/** The root of the view tree once the launch is over. */
export function App({ textCopies }: { textCopies: ITextCopies }) {
  const [queryClient] = useState(() => new QueryClient());
  return (
    <LocalisationContext value={textCopies}>
      <GestureHandlerRootView>
        <NavigationContainer ref={navigationRef}>
          <QueryClientProvider client={queryClient}>
            <ThemeSetter>
              <SafeAreaProvider>
                <ModalTurnsProvider>
                  <RootStackMount />
                </ModalTurnsProvider>
                <MemoizedCustomToast />
              </SafeAreaProvider>
            </ThemeSetter>
          </QueryClientProvider>
        </NavigationContainer>
      </GestureHandlerRootView>
    </LocalisationContext>
  );
}
