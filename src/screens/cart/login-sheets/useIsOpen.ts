import { useEffect, useRef } from 'react';

/** For an answer that comes late: whether the sheet that asked is still there. */
export function useIsOpen(): () => boolean {
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return () => isOpen.current;
}
