/*
 * Wraps answers in one JSON envelope, in which a refusal repeats its HTTP status as `errorCode`.
 */
import type { Context } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

/**
 * Undefined `data` leaves no key in the JSON.
 */
export const ok = (c: Context, data?: unknown, message = '') =>
  c.json({ isError: false, message, errorCode: 200, status: true, data });

/** `message` is shown to the customer. */
export const refuse = (c: Context, status: ContentfulStatusCode, message: string, data?: unknown) =>
  c.json({ isError: true, message, errorCode: status, status: false, data }, status);
