import { useEffect, useRef } from 'react';

/** For the button of a sheet that closes on it. A sheet takes a moment to go, in which a second tap would count. */
export function useOncePerOpening<Values>(isOpen: boolean, submit: (values: Values) => void) {
  const hasSubmitted = useRef(false);
  useEffect(() => {
    if (isOpen) hasSubmitted.current = false;
  }, [isOpen]);

  return (values: Values): void => {
    if (hasSubmitted.current) return;
    hasSubmitted.current = true;
    submit(values);
  };
}
