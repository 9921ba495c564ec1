import { xor } from 'es-toolkit';
import { useState } from 'react';

interface Input {
  items?: readonly unknown[];
  multipleOpen: boolean;
  defaultOpen?: number | string;
  /** Items that arrive later leave the others as they are. */
  keepsOpen: boolean;
}

/** The number 0 stands for "none"; the first item is "0". */
function openAtFirst({ items, defaultOpen }: Input): readonly number[] {
  const index = defaultOpen ? Number(defaultOpen) : -1;
  return Array.isArray(items) && index in items ? [index] : [];
}

/** Indices of the open items, and what a press on a title does. */
export function useOpenItems(input: Input): [open: readonly number[], toggle: (index: number) => void] {
  const { items, defaultOpen, multipleOpen, keepsOpen } = input;
  const [open, setOpen] = useState(() => openAtFirst(input));
  const [shown, setShown] = useState({ items, defaultOpen, keepsOpen });
  if (shown.items !== items || shown.defaultOpen !== defaultOpen || shown.keepsOpen !== keepsOpen) {
    setShown({ items, defaultOpen, keepsOpen });
    if (!keepsOpen) setOpen(openAtFirst(input));
  }
  const toggle = (index: number) =>
    setOpen((current) => (multipleOpen ? xor(current, [index]) : current.includes(index) ? [] : [index]));
  return [open, toggle];
}
