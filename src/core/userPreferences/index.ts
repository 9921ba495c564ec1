export { type IUserPreference, useUserPreferenceStore } from './useUserPreferenceStore';
