/*
 * Passes the slot data of `useBookSlotsStore` to views, along with the functions that change it.
 * The provider holds no state of its own and renders again when the store's slot changes.
 */
import { noop } from 'es-toolkit';
import { createContext, type PropsWithChildren, use } from 'react';

import { type BookSlotsData, resetSlotsData, setBookSlotsData, useBookSlotsStore } from './bookSlots';

const actions = { setBookSlotsData, resetSlotsData };

interface ICartContext {
  state: { bookSlotsData: BookSlotsData };
  actions: typeof actions;
}

/**
 * A view without a provider above it reads an empty slot, and its setters do nothing.
 */
export const CartContext = createContext<ICartContext>({
  state: { bookSlotsData: {} },
  actions: { setBookSlotsData: noop, resetSlotsData: noop },
});

/** Carries the consultation slot that the customer has picked from the cart to the payment. */
export function CartProvider({ children }: PropsWithChildren) {
  const bookSlotsData = useBookSlotsStore((state) => state.bookSlotsData);
  return <CartContext value={{ state: { bookSlotsData }, actions }}>{children}</CartContext>;
}

export const useCartContext = (): ICartContext => use(CartContext);
