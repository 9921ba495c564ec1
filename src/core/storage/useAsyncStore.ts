/*
 * Picks the two functions once, at load, so every render gets the same object.
 */
import { pick } from 'es-toolkit';

import { ProtectedStorageAsync } from './ProtectedStorageAsync';

const asyncStore = pick(ProtectedStorageAsync, ['setItem', 'getItem']);

export const useAsyncStore = () => asyncStore;
