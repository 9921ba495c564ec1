export { ShopWidgetizedScreen } from './ShopWidgetizedScreen';
