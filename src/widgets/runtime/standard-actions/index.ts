export { useActionsMapper } from './useActionsMapper';
export { useCategoryCardClick } from './useCategoryCardClick';
