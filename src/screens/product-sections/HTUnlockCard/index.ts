export { type IHTUnlockCardProps, HTUnlockCard as default } from './HTUnlockCard';
export { HTButton } from './HTButton';
