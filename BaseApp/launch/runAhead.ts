import { noop } from 'es-toolkit';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { Screen } from 'react-native-screens';
import { Svg } from 'react-native-svg';

/**
 * A module runs when it is first mentioned. The large ones that the first screen needs do so while the launch waits for
 * link and network, not when the customer waits for nothing else.
 */
export function runAhead(): void {
  [Animated, GestureHandlerRootView, Screen, Svg].forEach(noop);
}
