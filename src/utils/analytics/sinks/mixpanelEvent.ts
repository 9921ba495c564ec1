import { isPlainObject, omit } from 'es-toolkit';
import isEmpty from 'es-toolkit/compat/isEmpty';

import { LOCAL_STORAGE_KEYS, STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { readStoredRecord } from '@/core/storage/readStoredRecord';
import { getPlatformName } from '@/platform/device';

import type { IAnalyticsDataLayer } from '../hub/types';
import type { Properties } from '../properties/types';

/** The service gives these a meaning of its own. */
const RESERVED_PROPERTIES: readonly string[] = [
  'token',
  'ip',
  '$bucket',
  'bucket',
  '$distinct_id',
  'distinct_id',
  '$device_id',
  '$user_id',
  '$event_name',
  '$time',
  'time',
  '$insert_id',
  '$identified_id',
  '$anon_id',
  'alias',
  '$distinct_ids',
  '$distinct_id_before_identity',
  '$is_reshuffled',
  '$failure_description',
  '$failure_reason',
  '$identity_failure_reason',
  'mp_original_distinct_id',
  'mp_original_event_name',
  '$source',
  '$partner_id',
  '$warehouse_type',
  '$warehouse_import_id',
  '$warehouse_import_job_id',
  '$warehouse_import_run_id',
  '$duration_s',
  '$event_count',
  '$origin_start',
  '$origin_end',
];

export const getFilteredEventProperties = (properties: Properties): Properties => omit(properties, RESERVED_PROPERTIES);

/** The event's own properties, with the campaign that brought the customer, and who it is. */
export async function describeEvent(
  properties: Properties,
  { deepLinkParams, user }: IAnalyticsDataLayer,
): Promise<Properties> {
  const { tllang } = await readStoredRecord(STORAGE_KEYS.USER_PREFERENCES);
  // Early in a run only storage knows of the customer.
  const customer = isEmpty(user) ? await readStoredRecord(LOCAL_STORAGE_KEYS.USER_DETAILS) : user;
  return getFilteredEventProperties({
    ...(isPlainObject(deepLinkParams) && deepLinkParams),
    ...properties,
    platform: getPlatformName(),
    LUMO: true,
    'logged in': customer?.isLoggedIn ?? false,
    'user type': customer?.repeatUser ? 'repeat' : 'new user',
    language: tllang || 'en',
    ...(user?.emailRegistered && { email: user.email, Email: user.email }),
  });
}
