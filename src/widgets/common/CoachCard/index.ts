export { CoachCard as default, type ICoachCard } from './CoachCard';
export { RenderImage } from './RenderImage';
export { RenderText } from './RenderText';
