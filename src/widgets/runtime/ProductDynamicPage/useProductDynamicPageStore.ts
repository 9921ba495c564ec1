import { create } from 'zustand';

interface IProductDynamicPageStore {
  /** What the last page did that opened or closed. */
  isProductDynamicPageMounted: boolean;
  setIsProductDynamicPageMounted: (isMounted: boolean) => void;
}

export const useProductDynamicPageStore = create<IProductDynamicPageStore>((set) => ({
  isProductDynamicPageMounted: false,
  setIsProductDynamicPageMounted: (isProductDynamicPageMounted) => set({ isProductDynamicPageMounted }),
}));
