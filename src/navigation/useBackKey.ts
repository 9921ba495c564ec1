import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** While the screen is in front, the phone's back button does this and nothing else. */
export function useBackKey(onPress: () => unknown): void {
  const isFocused = useIsFocused();
  const press = useEffectEvent(() => {
    onPress();
    return true;
  });
  useEffect(() => {
    if (!isFocused) return undefined;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => press());
    return () => listener.remove();
  }, [isFocused]);
}
