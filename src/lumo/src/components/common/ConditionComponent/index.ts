export { ConditionComponent as default, type IConditionComponentProps } from './ConditionComponent';
