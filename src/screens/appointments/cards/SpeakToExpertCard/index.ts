export { type ISpeakToExpertCardProps, SpeakToExpertCard, SpeakToExpertCard as default } from './SpeakToExpertCard';
