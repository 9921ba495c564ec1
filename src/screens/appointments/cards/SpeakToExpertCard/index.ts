export { type ISpeakToExpertCardProps, SpeakToExpertCard } from './SpeakToExpertCard';
