export { PersonalizationHeader } from './PersonalizationHeader';
