import type { HttpBindings } from '@hono/node-server';
import { delay, isPlainObject } from 'es-toolkit';
import type { Context, MiddlewareHandler } from 'hono';
import { Hono } from 'hono';
import { validator } from 'hono/validator';

import { ok, refuse } from './answers.ts';

export const FAULT_KINDS = [
  'slow',
  'silent',
  'dropped',
  'lost',
  'failing',
  'unauthorised',
  'empty',
  'malformed',
] as const;
const METHODS = ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'] as const;

/** A disturbance, ordered by whoever tries how the app bears it. */
export interface Fault {
  /** The whole path, "/portal/user"; a "*" at its end stands for any ending. */
  path: string;
  /** All methods when absent. */
  method?: (typeof METHODS)[number];
  /** The connection breaks before the request takes effect ("dropped"), or after it ("lost"). */
  kind: (typeof FAULT_KINDS)[number];
  /** How many requests it meets; all of them, until cleared, when absent. */
  times?: number;
  /** How late a slow answer comes, in milliseconds. */
  delay?: number;
}

export interface Faults {
  /** Takes the place of an earlier one for the same path and method. */
  set(fault: Fault): void;
  clear(): void;
  /** The fault that this request meets; it then counts as met. */
  meet(method: string, path: string): Fault | undefined;
}

export function createFaults(): Faults {
  let orders: (Fault & { left: number })[] = [];
  return {
    set(fault) {
      const others = orders.filter(({ path, method }) => path !== fault.path || method !== fault.method);
      orders = [{ ...fault, left: fault.times ?? Infinity }, ...others];
    },
    clear() {
      orders = [];
    },
    meet(method, path) {
      const order = orders.find(
        (it) =>
          it.left > 0 &&
          (it.method ?? method) === method &&
          (it.path.endsWith('*') ? path.startsWith(it.path.slice(0, -1)) : path === it.path),
      );
      if (order) order.left -= 1;
      return order;
    },
  };
}

/** Hangs up in the middle of an answer: a browser would by itself ask again where not even its head had come. */
function breakConnection(c: Context<{ Bindings?: Partial<HttpBindings> }>): Response {
  const connection = c.env?.outgoing;
  const hangUp = (body: ReadableStreamDefaultController) => {
    if (connection) connection.write('{', () => connection.destroy());
    else body.error(new TypeError('Failed to fetch'));
  };
  // Asked for its first piece once the head has gone out.
  return c.body(new ReadableStream({ pull: hangUp }, { highWaterMark: 0 }), 200, { 'transfer-encoding': 'chunked' });
}

export const disturb =
  (faults: Faults): MiddlewareHandler =>
  async (c, next) => {
    const fault = faults.meet(c.req.method, c.req.path);
    switch (fault?.kind) {
      case 'slow':
        // A caller that gives up doesn't undo its request.
        await delay(fault.delay ?? 3000, { signal: c.req.raw.signal }).catch(() => undefined);
        return next();
      case 'silent':
        return new Promise<never>(() => {});
      case 'dropped':
        return breakConnection(c);
      case 'lost':
        await next();
        c.res = breakConnection(c);
        return c.res;
      case 'failing':
        return refuse(c, 503, 'Something went wrong. Please try again later.');
      case 'unauthorised':
        return refuse(c, 401, 'Please login again.');
      case 'empty':
        return ok(c);
      case 'malformed':
        return c.body('{"isError": false, "data": {', 200, { 'content-type': 'application/json' });
      default:
        return next();
    }
  };

function isFault(value: unknown): value is Fault {
  if (!isPlainObject(value)) return false;
  const { path, method, kind, times, delay: lateness } = value;
  return (
    typeof path === 'string' &&
    path.startsWith('/') &&
    FAULT_KINDS.some((known) => known === kind) &&
    (method === undefined || METHODS.some((known) => known === method)) &&
    [times, lateness].every((number) => number === undefined || (typeof number === 'number' && number > 0))
  );
}

/** The same switch for those who reach the back end over HTTP only. */
export const faultSwitch = (faults: Faults): Hono =>
  new Hono()
    .put(
      '/',
      validator('json', (body, c) => (isFault(body) ? body : refuse(c, 400, 'This is no fault.'))),
      (c) => {
        faults.set(c.req.valid('json'));
        return ok(c);
      },
    )
    .delete('/', (c) => {
      faults.clear();
      return ok(c);
    });
