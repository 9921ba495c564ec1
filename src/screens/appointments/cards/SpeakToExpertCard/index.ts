export { SpeakToExpertCard } from './SpeakToExpertCard';
