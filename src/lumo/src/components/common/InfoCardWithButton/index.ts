export {
  type IActionRequest,
  type IInfoCardWithButtonProps,
  InfoCardWithButton,
  type UseActionsHook,
} from './InfoCardWithButton';
