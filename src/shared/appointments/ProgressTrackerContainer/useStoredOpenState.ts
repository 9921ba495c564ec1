import { useEffect, useState } from 'react';

import { flag } from '@/core/shape';
import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { readStoredJson } from '@/core/storage/readStoredJson';
import { useIsBehind } from '@/lumo/src/components/common/WaitingPage';

const KEY = LOCAL_STORAGE_KEYS.HABIT_ACCORDIAN;

/**
 * How the customer has left the section, in this run or an earlier one; before that, what it begins with each time that
 * its page shows.
 */
export function useStoredOpenState(isOpenAtFirst: boolean) {
  const isBehind = useIsBehind();
  const [begun, setBegun] = useState({ isOpen: isOpenAtFirst, isBehind });
  if (begun.isBehind !== isBehind) setBegun({ isOpen: isOpenAtFirst, isBehind });
  const [stored, setStored] = useState<boolean>();
  useEffect(() => {
    void readStoredJson(KEY).then((state) => setStored((now) => flag(state) ?? now));
  }, []);

  async function store(next: boolean): Promise<void> {
    if (await ProtectedStorageAsync.setItem(KEY, JSON.stringify(next))) setStored(next);
  }
  return [stored ?? begun.isOpen, store] as const;
}
