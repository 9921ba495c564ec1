export {
  type IActionRequest,
  type ICardAction,
  type IInfoCardWithButtonProps,
  InfoCardWithButton,
  type UseActionsHook,
} from './InfoCardWithButton';
