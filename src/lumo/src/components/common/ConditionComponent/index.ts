export { ConditionComponent as default } from './ConditionComponent';
