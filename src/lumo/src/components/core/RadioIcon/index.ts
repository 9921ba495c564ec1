export { RadioIcon as default } from './RadioIcon';
