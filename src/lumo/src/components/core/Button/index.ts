export { Button as default, type IButtonProps } from './Button';
