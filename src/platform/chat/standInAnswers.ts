/*
 * Type guards that vet untyped values before they count as chat types. They build on each other:
 * hasTexts checks string fields, isUser uses it for people, and isEvent picks the guard that fits
 * the event's kind. A wrong shape gives false, and fields that no guard names are ignored.
 */
import { isPlainObject } from 'es-toolkit';

import type { IChatEvent } from './standInEvents';
import type { IChatGroup, IChatMessage, IChatUser, ICustomMessage } from './types';

type Fields = Readonly<Record<string, unknown>>;

/** Whether it is a record with these texts, and with those too unless it lacks them. */
const hasTexts = (value: unknown, needed: readonly string[], optional: readonly string[] = []): value is Fields =>
  isPlainObject(value) &&
  needed.every((key) => typeof value[key] === 'string') &&
  optional.every((key) => value[key] === undefined || typeof value[key] === 'string');

const isUser = (value: unknown): value is IChatUser => hasTexts(value, ['uid', 'name'], ['avatar']);

export const isGroup = (value: unknown): value is IChatGroup => hasTexts(value, ['guid', 'name'], ['icon']);

export const isLogin = (value: unknown): value is { user: IChatUser; cursor: number } =>
  isPlainObject(value) && isUser(value.user) && typeof value.cursor === 'number';

/**
 * Typed as a set of unknown so that has() accepts a type nobody has checked yet.
 */
const ATTACHED: ReadonlySet<unknown> = new Set(['image', 'video', 'file', 'audio']);

/**
 * Checks only the part that depends on category and type; isMessage has dealt with the shared
 * fields by then. A notice may lack actionOn, but one that is there must be a whole user.
 */
function hasContent({ category, type, text, attachment, message, actionOn }: Fields): boolean {
  if (category === 'action') {
    return type === 'groupMember' && typeof message === 'string' && (actionOn === undefined || isUser(actionOn));
  }
  if (category !== 'message') return false;
  if (type === 'text') return typeof text === 'string';
  return ATTACHED.has(type) && hasTexts(attachment, ['url'], ['name']);
}

/**
 * hasTexts comes first because it proves the value a record, which the reads after it need. A
 * sentAt such as "soon" parses to NaN and fails.
 */
export const isMessage = (value: unknown): value is IChatMessage =>
  hasTexts(value, ['guid', 'muid', 'sentAt']) &&
  typeof value.id === 'number' &&
  !Number.isNaN(Date.parse(String(value.sentAt))) &&
  isUser(value.sender) &&
  hasContent(value);

export const isCustomMessage = (value: unknown): value is ICustomMessage =>
  hasTexts(value, ['receiverId', 'type']) && isUser(value.sender) && isPlainObject(value.customData);

export function isEvent(value: unknown): value is IChatEvent {
  if (!isPlainObject(value)) return false;
  const { kind, message, call } = value;
  if (kind === 'call') return hasTexts(call, ['sessionId', 'status']) && isUser(call.initiator);
  // An unknown or missing kind ends as false.
  return kind === 'custom' ? isCustomMessage(message) : kind === 'message' && isMessage(message);
}
