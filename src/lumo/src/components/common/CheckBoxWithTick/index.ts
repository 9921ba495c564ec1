export { CheckBoxWithTick, type ICheckBoxWithTickProps } from './CheckBoxWithTick';
