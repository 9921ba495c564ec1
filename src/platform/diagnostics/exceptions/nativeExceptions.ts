interface INativeExceptionHandler {
  handle: (error: string) => void;
  /** Whether the app closes after the handler. */
  quitsApp: boolean;
  /** Whether the platform's own handling follows. */
  runsPlatformHandler: boolean;
}

let registered: INativeExceptionHandler | undefined;

/** Stand-in for the hook into crashes of native code: keeps the handler, which no crash calls. */
export const nativeExceptions = {
  setHandler: (handler: INativeExceptionHandler): void => void (registered = handler),
  handler: (): INativeExceptionHandler | undefined => registered,
};
