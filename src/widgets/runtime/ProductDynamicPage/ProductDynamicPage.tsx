import { useEffect } from 'react';

import { useTheme } from '@/lumo/src/theme';

import { DynamicPage, type IDynamicPageProps } from './DynamicPage';
import { useProductDynamicPageStore } from './useProductDynamicPageStore';

export interface IProductDynamicPageProps extends Omit<IDynamicPageProps, 'topSpace' | 'bottomSpace'> {
  addPageTopSpacing?: boolean;
  addPageBottomSpacing?: boolean;
}

/** The page of a product, a report or whatever is built like them. Who opens it may wait until it shows. */
export function ProductDynamicPage({ addPageTopSpacing, addPageBottomSpacing, ...page }: IProductDynamicPageProps) {
  const { SIZE } = useTheme().DLS;
  useEffect(() => {
    const { setIsProductDynamicPageMounted } = useProductDynamicPageStore.getState();
    setIsProductDynamicPageMounted(true);
    return () => setIsProductDynamicPageMounted(false);
  }, []);
  return (
    <DynamicPage
      {...page}
      topSpace={addPageTopSpacing ? SIZE[4] : SIZE[0]}
      bottomSpace={addPageBottomSpacing ? SIZE[15] : SIZE[0]}
    />
  );
}
