export { useActionsMapper } from './useActionsMapper';
