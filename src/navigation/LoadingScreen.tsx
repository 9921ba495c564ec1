import { ActivityIndicator, View } from 'react-native';

import FallBackScreen from '@/lumo/src/components/common/FallBackScreen';
import { useTheme } from '@/lumo/src/theme';
import { MotionView } from '@/platform/motion';

/** Mostly the code is there before anybody notices: an empty page then, without a flicker. */
export function LoadingScreen({ isTransparent = false }) {
  const { COLOR } = useTheme().DLS;
  return (
    <View
      style={{ flex: 1, justifyContent: 'center', backgroundColor: isTransparent ? undefined : COLOR.BACKGROUND[200] }}
    >
      <MotionView motion={COMES_LATE}>
        <ActivityIndicator accessibilityLabel="Loading" size="large" color={COLOR.PRIMARY[500]} />
      </MotionView>
    </View>
  );
}

/** In the place of a screen whose code couldn't be fetched. */
export function UnloadedScreen({ onRetry }: { onRetry: () => void }) {
  const { COLOR } = useTheme().DLS;
  return (
    <FallBackScreen
      title="This page didn't load"
      text="Please check your connection and try again."
      CTAlabel="Try again"
      actions={{ onClick: onRetry }}
      stylesConfig={{ flex: 1, justifyContent: 'center', backgroundColor: COLOR.BACKGROUND[200] }}
    />
  );
}

const COMES_LATE = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDelay: 400,
  animationDuration: 200,
  animationFillMode: 'backwards',
} as const;
