export { CustomMaterialMenu as default, type ICustomMaterialMenuProps } from './CustomMaterialMenu';
export { MenuDivider, PopupMenu } from './PopupMenu';
