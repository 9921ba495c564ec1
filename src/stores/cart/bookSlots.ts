import { isEqual, uniq } from 'es-toolkit';
import { create } from 'zustand';

import { getCurrentBrand } from '@/config/brand';
import { type UserRecord, useRawUserStore } from '@/session/user';

import { CART_CONSULT_TEXTS } from './cartConsultTexts';

/** What the customer has picked in the booking sheet. */
export interface ISlotChoice {
  category?: readonly string[];
  date?: string;
  slot?: string;
  /** A call right away. */
  immediate?: boolean;
  language?: string;
}

function slotRequest({ category, date = '', slot = '', immediate, language }: ISlotChoice, user: UserRecord) {
  const { ENGLISH, RV_CALL, DEFAULT_CATEGORY, SOURCE } = CART_CONSULT_TEXTS;
  return {
    doctor_id: '',
    language: language || ENGLISH,
    mode: RV_CALL,
    brand: getCurrentBrand(),
    phone: user.phoneNumber,
    email: user.email,
    user_id: user.id,
    patient_name: `${user.firstName} ${user.lastName}`,
    category: uniq(category ?? DEFAULT_CATEGORY),
    slot_time_period: 10,
    source: SOURCE,
    source_id: user.id,
    payment_method: '',
    app: true,
    date,
    slot,
    immediate,
  };
}

/** The consultation that is booked with the order. Empty while none is chosen. */
export type BookSlotsData = Readonly<Partial<ReturnType<typeof slotRequest>>>;

const NO_SLOT: BookSlotsData = {};

/** Views read it by `useCartContext`; a payment, which outlives its screen, reads it here. */
export const useBookSlotsStore = create(() => ({ bookSlotsData: NO_SLOT }));

export function setBookSlotsData(choice: ISlotChoice): void {
  if (!choice.date && !choice.slot) return;
  useBookSlotsStore.setState({ bookSlotsData: slotRequest(choice, useRawUserStore.getState().user) });
}

/** The time stays as chosen, and the call is about what the cart holds now. */
export function setSlotCategories(categories: readonly string[] = []): void {
  const { bookSlotsData } = useBookSlotsStore.getState();
  const category = uniq(categories);
  if (bookSlotsData === NO_SLOT || category.length === 0 || isEqual(category, bookSlotsData.category)) return;
  useBookSlotsStore.setState({ bookSlotsData: { ...bookSlotsData, category } });
}

export const resetSlotsData = (): void => useBookSlotsStore.setState({ bookSlotsData: NO_SLOT });
