export { CheckBoxWithTick } from './CheckBoxWithTick';
