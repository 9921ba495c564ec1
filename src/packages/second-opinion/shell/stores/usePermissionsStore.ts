import { create } from 'zustand';

import type { SOPermissions } from '../data/me';

interface IPermissionsStore {
  permissions?: SOPermissions;
  /** Whose they are; "" for a guest. After a login the guest's stay until the customer's have come. */
  userId?: string;
  setPermissions: (permissions: SOPermissions, userId?: string) => void;
}

export const usePermissionsStore = create<IPermissionsStore>((set) => ({
  setPermissions: (permissions, userId) => set({ permissions, userId }),
}));
