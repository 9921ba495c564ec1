export { type Selection, useMiniAnswers } from './useMiniAnswers';
