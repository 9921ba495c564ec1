export {
  CustomPressable as default,
  CustomPressableWithDelay,
  type ICustomPressableProps,
  type ICustomPressableWithDelayProps,
} from './CustomPressable';
