import { useState } from 'react';

/** [isVisible, open, close] of a sheet that its opener holds. */
export function useBottomSheetController(): [isVisible: boolean, open: () => void, close: () => void] {
  const [isVisible, setIsVisible] = useState(false);
  return [isVisible, () => setIsVisible(true), () => setIsVisible(false)];
}
