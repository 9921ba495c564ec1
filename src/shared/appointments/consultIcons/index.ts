export { ClockIcon, LanguageIcon } from './consultIcons';
