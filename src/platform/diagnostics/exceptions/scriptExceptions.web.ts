import type { ScriptExceptionHandler } from './scriptExceptions';

/** A browser's page outlives its errors. */
export function onScriptException(handler: ScriptExceptionHandler): void {
  globalThis.addEventListener('error', ({ error, message }) => handler(error ?? message, false));
}
