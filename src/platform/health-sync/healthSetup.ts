import { Platform } from 'react-native';
import { create } from 'zustand';

import type { IHealthSettings } from './types';

interface IHealthSetup {
  isConfigured: boolean;
  /** The kit's run-time values are set, so steps can be read. */
  canRead: boolean;
  settings?: IHealthSettings;
  standInAddress?: string;
}

export const useHealthSetup = create<IHealthSetup>(() => ({ isConfigured: false, canRead: false }));

/** The kit reads Apple Health alone. For the stand-in a browser counts as an iPhone. */
export const hasHealthStore = (): boolean => Platform.OS !== 'android';
