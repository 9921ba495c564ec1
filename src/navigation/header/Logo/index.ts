export { Logo, ZVLogo } from './Logo';
