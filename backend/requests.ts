import { isPlainObject } from 'es-toolkit';
import { validator } from 'hono/validator';

import { refuse } from './answers.ts';

/** Lets a request pass whose body is a record; what its fields hold is for the route to check. */
export const record = validator('json', (body, c): Record<string, unknown> | Response =>
  isPlainObject(body) ? body : refuse(c, 400, 'This request needs a record.'),
);

export const textOf = (value: unknown): string => (typeof value === 'string' ? value.trim() : '');
