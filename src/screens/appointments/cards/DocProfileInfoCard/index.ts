export { DocProfileInfoCard, type IDocProfileInfoCardProps } from './DocProfileInfoCard';
