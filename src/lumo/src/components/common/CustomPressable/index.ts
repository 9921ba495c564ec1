export { CustomPressable as default, CustomPressableWithDelay, type ICustomPressableProps } from './CustomPressable';
