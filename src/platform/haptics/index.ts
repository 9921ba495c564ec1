export { FEEDBACK_STYLES, handleFeedback } from './haptics';
