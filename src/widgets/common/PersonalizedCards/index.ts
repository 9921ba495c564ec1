export { FeelingConfused } from './FeelingConfused';
export { PersonalizedCardOne } from './PersonalizedCardOne';
export { PersonalizedCardTwo } from './PersonalizedCardTwo';
export { PersonalizedCardOneWrapper, PersonalizedCardTwoWrapper } from './PersonalizedCardWrappers';
