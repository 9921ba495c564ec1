export { FEEDBACK_STYLES, handleFeedback, type HapticEffect } from './haptics';
