export { GridMapper as default, type IGridMapperProps } from './GridMapper';
