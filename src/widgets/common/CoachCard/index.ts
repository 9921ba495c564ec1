export { CoachCard as default, type ICoachCard, type ICoachCardProps } from './CoachCard';
export { RenderImage } from './RenderImage';
export { RenderText } from './RenderText';
