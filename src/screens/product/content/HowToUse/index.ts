export { howToUse, HowToUse } from './HowToUse';
