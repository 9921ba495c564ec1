/*
 * Narrows the app-wide state to the home page's refetch flag and its setter.
 */
import { useAppUtilities } from './AppUtilitiesContext';

export function useHomePageRefetch() {
  const { homepage, actions } = useAppUtilities();
  return { isRefetch: homepage.isRefetch, setHomeRefetch: actions.setHomeRefetch };
}
