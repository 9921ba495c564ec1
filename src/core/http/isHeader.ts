/** What the platform refuses in a header fails the whole call. */
export const isHeader = (name: string, value: unknown): value is string =>
  /^[\w!#$%&'*+.^`|~-]+$/.test(name) && typeof value === 'string' && /^[\u0020-\u007E]+$/.test(value);
