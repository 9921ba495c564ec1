export { fetchAnswer } from './fetchAnswer';
export { type IFetch, useFetch } from './useFetch';
export { useLazyWidget } from './useLazyWidget';
export { usePaginatedFetch } from './usePaginatedFetch';
export { useRefetchWhenOutdated } from './useRefetchWhenOutdated';
