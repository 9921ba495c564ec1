export { Header as default, type IHeaderProps } from './Header';
export { BackIconNew, CommonHeaderIcon, type IHeaderIcon, SearchIcon } from './icons';
