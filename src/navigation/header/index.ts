export { Header as default, type IHeaderProps } from './Header';
export {
  BackIconNew,
  CommonHeaderIcon,
  type IHeaderIcon,
  type IHeaderIconConfig,
  type ISearchIconProps,
  SearchIcon,
} from './icons';
export { type ILogoProps, Logo } from './Logo';
