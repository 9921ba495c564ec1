export { type IRatingModalData, type IRatingPrompt, loadRatingPrompt, ratingPrompt } from './ratingPrompt';
export { useGetAppRatingModalData } from './useGetAppRatingModalData';
export { useRatingModal } from './useRatingModal';
