import { logError } from '../errors/logError';

/** A stored text as JSON. One that isn't JSON counts as absent: no start and no request may stop at it. */
export function parseStoredJson(key: string, text: string | null | undefined): unknown {
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    // The parser's own message quotes the text.
    logError(new Error('A stored text is not JSON.'), { context: 'parseStoredJson', key });
    return undefined;
  }
}
