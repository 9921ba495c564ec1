import { attempt, isPlainObject, mapValues, omitBy } from 'es-toolkit';
import get from 'es-toolkit/compat/get';

import { logError } from '@/core/errors/logError';

import { decoded } from '../../decoded';

/** Whoever has one can log in as the customer, or open an appointment. */
const SECRETS: ReadonlySet<unknown> = new Set(['token', 't', 'rt', 'refreshToken', 'scheduleToken', 'schedule_token']);

/** One parameter of a link's query. */
const PARAMETER = /(^|[?&#])([^?&#=\s"]+)=([^&#\s"]*)/g;

/** A link may carry another one as a parameter. */
function cleanLinks(text: string): string {
  return text.replace(PARAMETER, (parameter, start: string, name: string, value: string) => {
    if (SECRETS.has(decoded(name))) return `${start}${name}=`;
    const inner = decoded(value);
    const cleaned = cleanLinks(inner);
    if (cleaned === inner) return parameter;
    return `${start}${name}=${inner === value ? cleaned : encodeURIComponent(cleaned)}`;
  });
}

/** The error of a failed request, its response, or the back end's answer. They hold logins and personal data. */
const isFailure = (value: object): boolean =>
  value instanceof Error || ('headers' in value && 'config' in value) || Boolean(get(value, 'isError'));

function describeFailure(failure: object): object {
  const response: unknown = get(failure, 'response', failure);
  const message: unknown = get(response, 'message') ?? get(response, 'data.message') ?? get(failure, 'message');
  return { status: get(response, 'status'), message: clean(message) };
}

function clean(value: unknown): unknown {
  if (typeof value === 'string') return cleanLinks(value);
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map(clean);
  if (isFailure(value)) return describeFailure(value);
  if (!isPlainObject(value)) return value;
  const harmless = omitBy(value, (_, name) => SECRETS.has(name));
  return mapValues(harmless, clean);
}

/** What may leave the phone. Fields that can't be read, such as a record within itself, stay behind altogether. */
export function withoutSecrets<Fields extends object>(fields: Fields): Partial<Fields> & Record<string, unknown> {
  const [error, harmless] = attempt(() => clean(fields) as Partial<Fields> & Record<string, unknown>);
  if (error) logError(error, { context: 'withoutSecrets' });
  return harmless ?? {};
}
