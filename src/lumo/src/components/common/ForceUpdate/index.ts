export { ForceUpdate as default, type IForceUpdateProps } from './ForceUpdate';
