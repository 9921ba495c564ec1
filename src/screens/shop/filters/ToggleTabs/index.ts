export { ToggleTabs } from './ToggleTabs';
