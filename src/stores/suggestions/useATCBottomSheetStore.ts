import { create } from 'zustand';

import { whenCustomerLeaves } from '@/session/customer';

import type { AtcSheetProducts } from './shape';

interface ISuggestionSheet {
  showAtcBottomSheet: boolean;
  bottomSheetProducts?: AtcSheetProducts;
  /** The customer has asked to be told when the product is back. */
  isProductOutOfStock: boolean;
  /** Of the product that the sheet is about. */
  atcProductImage: string;
  baseProductUrlKey: string;
  /** Where the sheet was opened from. */
  atcBottomSheetSource: string;
  useMiniCart: boolean;
  hideGoToCartButton: boolean;
}

type Setters = {
  [Field in keyof ISuggestionSheet as `set${Capitalize<Field>}`]-?: (value: ISuggestionSheet[Field]) => void;
};

export const CLOSED = {
  showAtcBottomSheet: false,
  isProductOutOfStock: false,
  baseProductUrlKey: '',
  atcBottomSheetSource: '',
  useMiniCart: true,
  hideGoToCartButton: false,
} satisfies Partial<ISuggestionSheet>;

/** The sheet that suggests what goes with a product. It outlives the screen that opened it. */
export const useATCBottomSheetStore = create<ISuggestionSheet & Setters>((set) => ({
  ...CLOSED,
  atcProductImage: '',
  setShowAtcBottomSheet: (showAtcBottomSheet) => set({ showAtcBottomSheet }),
  setBottomSheetProducts: (bottomSheetProducts) => set({ bottomSheetProducts }),
  setIsProductOutOfStock: (isProductOutOfStock) => set({ isProductOutOfStock }),
  setAtcProductImage: (atcProductImage) => set({ atcProductImage }),
  setBaseProductUrlKey: (baseProductUrlKey) => set({ baseProductUrlKey }),
  setAtcBottomSheetSource: (atcBottomSheetSource) => set({ atcBottomSheetSource }),
  setUseMiniCart: (useMiniCart) => set({ useMiniCart }),
  setHideGoToCartButton: (hideGoToCartButton) => set({ hideGoToCartButton }),
}));

/** Called at start: the suggestions were meant for the customer who leaves. */
export function startSuggestions(): void {
  whenCustomerLeaves(() => useATCBottomSheetStore.setState(useATCBottomSheetStore.getInitialState(), true));
}
