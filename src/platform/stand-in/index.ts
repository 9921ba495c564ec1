import { noop } from 'es-toolkit';

/** Whether this build pretends what it can't have. No invented payment, doctor or step may reach a real back end. */
export const hasStandIns = (): boolean =>
  process.env.EXPO_PUBLIC_ENV !== 'PRODUCTION' && !process.env.EXPO_PUBLIC_API_ORIGIN;

const KEPT_CALLS = 100;

/** For stand-ins of services that mostly take things in: their latest calls, for tests to read. */
export function createCallList() {
  const calls: (readonly [operation: string, ...parameters: unknown[]])[] = [];
  return {
    /** An operation that is listed and does no more than the little that `act` does. */
    operation:
      <Parameters extends unknown[] = []>(name: string, act: (...parameters: Parameters) => void = noop) =>
      (...parameters: Parameters): void => {
        // They name the customer, and no test looks at a customer's phone.
        if (process.env.EXPO_PUBLIC_ENV !== 'PRODUCTION') calls.push([name, ...parameters]);
        if (calls.length > KEPT_CALLS) calls.shift();
        act(...parameters);
      },
    /** The calls since the last look. */
    takeCalls: () => calls.splice(0),
  };
}
