export { type ITab, type ITabViewProps, TabView as default } from './TabView';
