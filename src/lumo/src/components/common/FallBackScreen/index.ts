export { FallBackScreen as default, type IFallbackScreenProps } from './FallBackScreen';
