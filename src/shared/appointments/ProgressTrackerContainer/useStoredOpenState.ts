import { useEffect, useState } from 'react';

import { flag } from '@/core/shape';
import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { readStoredJson } from '@/core/storage/readStoredJson';

const KEY = LOCAL_STORAGE_KEYS.HABIT_ACCORDIAN;

/** How the customer has left the section, in this run or an earlier one; before that, what it begins with. */
export function useStoredOpenState(isOpenAtFirst: boolean) {
  const [isOpen, setIsOpen] = useState(isOpenAtFirst);
  useEffect(() => {
    void readStoredJson(KEY).then((stored) => setIsOpen((now) => flag(stored) ?? now));
  }, []);

  async function store(next: boolean): Promise<void> {
    if (await ProtectedStorageAsync.setItem(KEY, JSON.stringify(next))) setIsOpen(next);
  }
  return [isOpen, store] as const;
}
