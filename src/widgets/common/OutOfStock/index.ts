export { type IOutOfStockTexts, useOutOfStockTexts } from './outOfStockTexts';
export { type IAwaitedProduct, useNotifyMe } from './useNotifyMe';
export { useOutOfStockProduct } from './useOutOfStockProduct';
