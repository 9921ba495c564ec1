export { CartItemHandler, type ICartItemHandlerProps } from './CartItemHandler';
export { MinusIcon, PlusIcon } from './stepButtons';
