export { Grid as default, type IGridConfig, type IGridProps } from './Grid';
