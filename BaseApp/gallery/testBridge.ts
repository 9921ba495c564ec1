import { logoutUser, sendOtp, verifyOtp } from '@/session/user';

import { queryCache } from '../root/queryCache';
import { takeDrawn } from './long-page';

/** Lets the checks in a browser do what customers will do on screens that aren't built yet, and look into the cache. */
export function installTestBridge(): void {
  Object.assign(globalThis, { testBridge: { sendOtp, verifyOtp, logoutUser, queryCache, takeDrawn } });
}
