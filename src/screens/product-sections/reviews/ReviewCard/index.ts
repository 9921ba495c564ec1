export { ReviewCard as default } from './ReviewCard';
