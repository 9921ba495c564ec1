export { CollapsibleCard, type ICollapsibleCardProps } from './CollapsibleCard';
