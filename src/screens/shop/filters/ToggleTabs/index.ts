export { type IToggleTabsProps, ToggleTabs } from './ToggleTabs';
