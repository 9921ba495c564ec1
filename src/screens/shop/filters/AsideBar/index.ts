export { AsideBar, type IAsideBarItem } from './AsideBar';
export { asideBarStyles } from './AsideBar.styles';
