import { useEffect, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { getCurrentBrand } from '@/config/brand';
import { CONSTANTS } from '@/config/texts';
import { ModalTurnsProvider } from '@/lumo/src/components/common/AppModal';
import { MemoizedCustomToast } from '@/lumo/src/components/common/Toast';
import { LocalisationContext } from '@/lumo/src/localisation';
import { loadBrandFonts } from '@/lumo/src/theme';
import { ThemeSetter } from '@/lumo/src/theme/ThemeSetter';

import { Gallery } from './gallery';

export function BaseApp() {
  const [areFontsLoaded, setAreFontsLoaded] = useState(false);
  useEffect(() => {
    // Without its fonts the app still reads, in the phone's own.
    void loadBrandFonts(getCurrentBrand()).finally(() => setAreFontsLoaded(true));
  }, []);

  if (!areFontsLoaded) return null;
  return (
    <LocalisationContext value={CONSTANTS}>
      <GestureHandlerRootView>
        <ThemeSetter>
          <SafeAreaProvider>
            <ModalTurnsProvider>
              <Gallery />
            </ModalTurnsProvider>
            <MemoizedCustomToast />
          </SafeAreaProvider>
        </ThemeSetter>
      </GestureHandlerRootView>
    </LocalisationContext>
  );
}
