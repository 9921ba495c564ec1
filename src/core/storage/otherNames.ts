import { ProtectedStorageAsync } from './ProtectedStorageAsync';

// Other names of the app's storage, for code that knows it by them. The app itself uses ProtectedStorageAsync.
const { getItem, setItem, removeItem } = ProtectedStorageAsync;

export const storage = { getItem, setItem, deleteKey: removeItem };
export const useAsyncStore = () => ProtectedStorageAsync;
export {
  getItem as getFromStorage,
  getItem as getKeyFromPerfStorage,
  removeItem as deleteKeyInPerfStorage,
  removeItem as deleteKeyInStorage,
  setItem as setKeyInPerfStorage,
  setItem as setKeyInStorage,
};
