export { BottomButton } from './BottomButton';
export type { OnBottomPDPCtaClick } from './PDPConfigButtons';
