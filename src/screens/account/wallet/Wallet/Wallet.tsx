import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import { AskedAt } from '@/core/answers';
import FallBackScreen from '@/lumo/src/components/common/FallBackScreen';
import { LoadFailure } from '@/lumo/src/components/common/LoadFailure';
import Loading from '@/lumo/src/components/common/Loading';
import { useTheme } from '@/lumo/src/theme';
import { useForceLogin } from '@/navigation/hooks';
import { useRawUserStore } from '@/session/user';
import { WidgetTree } from '@/widgets/runtime';

import { useWallet } from './useWallet';

/** Sends a guest to the login. One who backs out of it may stay, or there would be no way out. */
function useLoginForGuest() {
  const isGuest = useRawUserStore(({ isUserHydration, user }) => !isUserHydration && !user.isLoggedIn);
  const isFocused = useIsFocused();
  const forceLogin = useForceLogin();
  const isAtLogin = useRef(false);

  function openLogin(): void {
    isAtLogin.current = true;
    forceLogin('MY_PROFILE_WALLET');
  }
  const onVisit = useEffectEvent(() => {
    if (isGuest && !isAtLogin.current) openLogin();
    else isAtLogin.current = false;
  });
  useEffect(() => {
    if (isFocused || !isGuest) onVisit();
  }, [isFocused, isGuest]);

  return { isGuest, openLogin };
}

/** The customer's wallet, as a page of widgets. */
export function Wallet() {
  const { WHITE } = useTheme().DLS.COLOR.NEUTRALS;
  const { isGuest, openLogin } = useLoginForGuest();
  const [{ widgets, askedAt = 0, isLoading, hasFailed }, { viewAll, retry }] = useWallet();

  function drawPage() {
    if (isGuest) {
      return (
        <FallBackScreen
          title="Log in to see your wallet"
          CTAlabel="Log in"
          actions={{ onClick: openLogin }}
          stylesConfig={{ flex: 1, justifyContent: 'center' }}
        />
      );
    }
    if (hasFailed) return <LoadFailure onRetry={retry} />;
    return (
      widgets && (
        <AskedAt value={askedAt}>
          <WidgetTree pageData={widgets} additionalActions={{ viewAll }} onRefresh={retry} />
        </AskedAt>
      )
    );
  }

  return (
    <View style={{ flex: 1, backgroundColor: WHITE }}>
      <Loading isLoading={isLoading} mayLeave />
      {drawPage()}
    </View>
  );
}
