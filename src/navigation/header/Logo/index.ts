export { type ILogoProps, Logo, RVLogo, YLLogo, ZVLogo } from './Logo';
