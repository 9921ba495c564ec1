import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { fetchCart, useCartRenewal } from '@/stores/cart';

/**
 * Reads the whole cart at each focus. `fill` runs once, after the first read that worked; `stage` is "loading" until
 * that is over, and "ready" from then on. A `fill` that resolves to false has failed, and follows the next read again.
 */
export function useCartRead(fill?: () => Promise<unknown>) {
  const [stage, setStage] = useState<'loading' | 'failed' | 'ready'>('loading');
  const [firstFill] = useState(() => fill);
  const filling = useRef<Promise<unknown>>(undefined);
  const lastRead = useRef(0);

  const read = useCallback(async () => {
    lastRead.current += 1;
    const thisRead = lastRead.current;
    setStage((held) => (held === 'ready' ? held : 'loading'));
    const isIn = await fetchCart();
    // After the customer has gone back, filling could cross that of their next visit.
    if (thisRead !== lastRead.current) return;
    if (!isIn && !filling.current) return setStage('failed');
    if (!filling.current) filling.current = Promise.resolve(firstFill?.());
    const isFilled = (await filling.current) !== false;
    if (!isFilled) filling.current = undefined;
    setStage(isFilled ? 'ready' : 'failed');
  }, [firstFill]);

  useFocusEffect(
    useCallback(() => {
      void read();
      return () => {
        lastRead.current += 1;
      };
    }, [read]),
  );

  useCartRenewal();
  return { stage, retry: () => void read() };
}
