export { AsideBar, type IAsideBarItem, type IAsideBarProps } from './AsideBar';
export { asideBarStyles } from './AsideBar.styles';
