export type { BottomMarginSize } from './Footer';
export { getKeyForWidgetTree } from './getKeyForWidgetTree';
export { type IWidgetTreeProps, type ScrollMap, WidgetTree } from './WidgetTree';
export { WidgetTreeUsingMap } from './WidgetTreeUsingMap';
