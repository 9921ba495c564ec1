export { HTUnlockCard as default } from './HTUnlockCard';
export { HTButton } from './HTButton';
