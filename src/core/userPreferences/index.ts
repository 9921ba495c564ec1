export { useUserPreferenceStore } from './useUserPreferenceStore';
