import { useEffect, useState } from 'react';

import { whenCustomerLeaves } from '@/session/customer';

/** What a widget wants the sheet to show. The sheet reads it through its own shape. */
type ModalData = Readonly<Record<string, unknown>>;

const NO_DATA: ModalData = {};

/** The one task sheet of a habit page, which its widgets fill and open. Held above the skeleton, it outlasts a reload. */
export function useTaskSheet() {
  const [modalData, setModalData] = useState(NO_DATA);
  const [isDisplayed, setIsDisplayed] = useState(false);
  useEffect(
    () =>
      whenCustomerLeaves(() => {
        setModalData(NO_DATA);
        setIsDisplayed(false);
      }),
    [],
  );

  /** Hands the choice to the widget that opened the sheet. */
  function onModalDataSelected(choice: unknown): void {
    if (typeof modalData.onModalDataSelected === 'function') modalData.onModalDataSelected(choice);
  }

  return { context: { modalData, isDisplayed }, actions: { setModalData, setIsDisplayed, onModalDataSelected } };
}

export type ITaskSheet = ReturnType<typeof useTaskSheet>;
