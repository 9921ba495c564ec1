import { withTimeout } from 'es-toolkit';
import { Linking } from 'react-native';

import { branch, type BranchParams } from '@/platform/branch';

/** Phone and link service mostly know at once. Now and then they never say, and nothing may wait for ever. */
const PATIENCE = 1000;

/** The link that opened the app; null when its icon did. */
export const getLaunchLink = (): Promise<string | null | undefined> =>
  withTimeout(() => Linking.getInitialURL(), PATIENCE);

/** What the link service knows of the link that last led into the app. */
export const getReferringParams = (): Promise<BranchParams> =>
  withTimeout(() => branch.getLatestReferringParams(), PATIENCE);
