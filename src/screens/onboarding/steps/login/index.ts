export { Authentication } from './Authentication';
export { useAuthStore } from './useAuthStore';
