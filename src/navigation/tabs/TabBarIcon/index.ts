export { Home, type ITabFigureProps, Shop } from './icons';
export { TabBarIcon, useIconBox } from './TabBarIcon';
