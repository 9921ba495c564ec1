export { QuestionsInterstitial } from './QuestionsInterstitial';
