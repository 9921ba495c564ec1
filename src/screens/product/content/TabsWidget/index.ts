export { tabsWidget, TabsWidget } from './TabsWidget';
