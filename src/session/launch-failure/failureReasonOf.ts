import { readFailure } from '@/core/http';

import { NETWORK_ERRORS } from '../launch-fetches';

/** For the failure page, which ends a login that has lapsed. */
export const failureReasonOf = (error: Error | null): string | undefined =>
  readFailure(error).status === 401 ? NETWORK_ERRORS[401] : error?.message;
