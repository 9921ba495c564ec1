export { ActionButton as default, type IActionButtonProps } from './ActionButton';
