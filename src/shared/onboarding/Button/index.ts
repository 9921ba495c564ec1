export { Button, type IButtonProps } from './Button';
