import { ActivityIndicator, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useTheme } from '@/lumo/src/theme';

/** Mostly the code is there before anybody notices: an empty page then, without a flicker. */
export function LoadingScreen() {
  const { COLOR } = useTheme().DLS;
  return (
    <View style={{ flex: 1, justifyContent: 'center', backgroundColor: COLOR.BACKGROUND[200] }}>
      <Animated.View style={COMES_LATE}>
        <ActivityIndicator size="large" color={COLOR.PRIMARY[500]} />
      </Animated.View>
    </View>
  );
}

const COMES_LATE = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDelay: 400,
  animationDuration: 200,
  animationFillMode: 'backwards',
} as const;
