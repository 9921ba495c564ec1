import { readFailure } from '@/core/http';

import { NETWORK_ERRORS } from '../launch-fetches';

const hasLoginLapsed = (error: Error | null) => readFailure(error).status === 401;

/** For the failure page, which ends a login that has lapsed. */
export const failureReasonOf = (error: Error | null): string | undefined =>
  hasLoginLapsed(error) ? NETWORK_ERRORS[401] : error?.message;

/** Whether the failure page takes the screen's place. One that has content keeps it, unless the login has lapsed. */
export const endsScreen = (error: Error | null, content: unknown): boolean =>
  error !== null && (!content || hasLoginLapsed(error));
