import { useEffect, useState } from 'react';

import AppModal, { type IBottomSheetProps } from '../AppModal';

const FIRST_OPENING_DELAY = 350;

/** A sheet that lets its screen settle before it opens for the first time. */
export function BottomSheet({ visible = false, ...rest }: IBottomSheetProps) {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    if (!visible) return undefined;
    const timer = setTimeout(() => setIsReady(true), FIRST_OPENING_DELAY);
    return () => clearTimeout(timer);
  }, [visible]);

  return <AppModal visible={visible && isReady} {...rest} />;
}
