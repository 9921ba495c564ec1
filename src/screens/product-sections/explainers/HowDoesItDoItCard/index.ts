export { HowDoesItDoItCard as default } from './HowDoesItDoItCard';
export { HowDoesItDoItCardList } from './HowDoesItDoItCardList';
