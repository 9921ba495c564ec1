export { Home, type ITabFigureProps, Shop } from './icons';
export { TabBarIcon } from './TabBarIcon';
