export { PersonalizationHeader as default } from './PersonalizationHeader';
