import { isPlainObject } from 'es-toolkit';

const fieldsOf = (value: unknown): Readonly<Record<string, unknown>> => (isPlainObject(value) ? value : {});

/** What a route says of its page, for the top bar. */
export function readPage(params: unknown): { pageTitle: string; productName?: unknown } {
  const { pageTitle, product } = fieldsOf(params);
  return { pageTitle: typeof pageTitle === 'string' ? pageTitle : '', productName: fieldsOf(product).title };
}
