const KEPT_CALLS = 100;

/** For stand-ins of services that only take things in: their latest calls, for tests to read. */
export function createCallList() {
  const calls: (readonly [operation: string, ...parameters: unknown[]])[] = [];
  return {
    /** An operation that does nothing but be listed. */
    operation:
      <Parameters extends unknown[] = []>(name: string) =>
      (...parameters: Parameters): void => {
        calls.push([name, ...parameters]);
        if (calls.length > KEPT_CALLS) calls.shift();
      },
    /** Of one operation, or of all. */
    calls: (name?: string) => calls.filter(([operation]) => name === undefined || operation === name),
  };
}
