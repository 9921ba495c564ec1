import type { ICrashReport } from '@/platform/diagnostics/crash-reporting';

type Fields = Readonly<Record<string, unknown>>;

const LOGIN_IN_ADDRESS = /:\/\/[^\s/@]*@/g;
/** Tokens and phone numbers travel in queries. What stands behind one in a stack, line and column, stays. */
const QUERY = /[?#][^\s"'()=]*=[^\s"'()]*?((?::\d{1,6}){2}\)?$|(?=[\s"'()]|$))/gm;

const withoutQueries = (text: string) => text.replace(LOGIN_IN_ADDRESS, '://').replace(QUERY, '$1');

const fieldsOf = (value: unknown): Fields => (typeof value === 'object' && value !== null ? (value as Fields) : {});
const textOf = (value: unknown) => (typeof value === 'string' && value ? withoutQueries(value) : undefined);
const numberOf = (value: unknown) => (typeof value === 'number' ? value : undefined);

function pathOf(url: unknown): string | undefined {
  if (typeof url !== 'string') return undefined;
  return url.replace(/^[a-z][\w+.-]*:\/\/[^/?#]*/i, '').replace(/[?#].*$/s, '');
}

function readContext(context: Fields): ICrashReport['context'] {
  const kept: Record<string, string | number | boolean> = {};
  for (const [name, value] of Object.entries(context)) {
    if (typeof value === 'string') kept[name] = withoutQueries(value);
    else if (typeof value === 'number' || typeof value === 'boolean') kept[name] = value;
  }
  return kept;
}

/** Picks what helps to find the fault. The rest of a failed request holds tokens, codes and phone numbers. */
export function createReport(error: unknown, context: Fields = {}): ICrashReport {
  const fields = fieldsOf(error);
  const request = fieldsOf(fields.config);
  return {
    name: textOf(fields.name) ?? 'Error',
    message: textOf(fields.message ?? error) ?? '',
    stack: textOf(fields.stack),
    code: textOf(fields.code) ?? numberOf(fields.code),
    status: numberOf(fieldsOf(fields.response).status) ?? numberOf(fields.status),
    method: textOf(request.method),
    path: pathOf(request.url),
    context: readContext(context),
  };
}
