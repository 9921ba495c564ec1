export { type IInfoCardWithButtonProps, InfoCardWithButton, type UseActionsHook } from './InfoCardWithButton';
