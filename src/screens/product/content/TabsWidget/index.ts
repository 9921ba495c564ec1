export { Tabs } from './Tabs';
export { processTabs, tabsWidget, TabsWidget } from './TabsWidget';
