export { type ITab, TabView as default } from './TabView';
