import { type ReactNode, useEffect, useState } from 'react';
import { Platform } from 'react-native';

import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { StorageSweep } from '@/platform/web-view';
import { originsWithLogin } from '@/session/own-addresses';

const { WEB_STORAGE_SWEPT } = ProtectedStorageAsync.keys;

/** Android keeps what our pages stored for the last customer. That is emptied before the next one's first page loads. */
export function WithOwnStorage({ children }: { children: ReactNode }) {
  const [unswept, setUnswept] = useState<readonly string[] | undefined>(Platform.OS === 'android' ? undefined : []);

  useEffect(() => {
    if (Platform.OS !== 'android') return;
    void ProtectedStorageAsync.getItem(WEB_STORAGE_SWEPT).then((isSwept) =>
      setUnswept(isSwept ? [] : originsWithLogin()),
    );
  }, []);

  if (!unswept) return null;
  const [origin, ...others] = unswept;
  if (!origin) return children;

  function goOn(): void {
    if (others.length === 0) void ProtectedStorageAsync.setItem(WEB_STORAGE_SWEPT, 'true');
    setUnswept(others);
  }
  return <StorageSweep origin={origin} onDone={goOn} />;
}
