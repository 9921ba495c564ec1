export { DocProfileInfoCard } from './DocProfileInfoCard';
