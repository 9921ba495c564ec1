export { ReviewTopImages as default } from './ReviewTopImages';
