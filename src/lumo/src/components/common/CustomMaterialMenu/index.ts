export { CustomMaterialMenu as default, type ICustomMaterialMenuProps } from './CustomMaterialMenu';
