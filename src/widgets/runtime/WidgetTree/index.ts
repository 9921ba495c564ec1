export { type IWidgetTreeProps, WidgetTree } from './WidgetTree';
export { WidgetTreeUsingMap } from './WidgetTreeUsingMap';
