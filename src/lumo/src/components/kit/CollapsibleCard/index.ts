export { CollapsibleCard } from './CollapsibleCard';
