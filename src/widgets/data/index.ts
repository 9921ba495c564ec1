export { useFetch } from './useFetch';
export { useLazyWidget } from './useLazyWidget';
export { usePaginatedFetch } from './usePaginatedFetch';
