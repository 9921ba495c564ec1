export { GridMapper as default, GridMapper as GridMapperContainer, type IGridMapperProps } from './GridMapper';
