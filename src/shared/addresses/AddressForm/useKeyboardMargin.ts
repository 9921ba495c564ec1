import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

/** Room between the sheet's buttons and the keyboard of iOS. */
export function useKeyboardMargin(): number {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    if (Platform.OS !== 'ios') return undefined;
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => setHeight(endCoordinates.height));
    const hidden = Keyboard.addListener('keyboardDidHide', () => setHeight(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return height / 3.5;
}
