import { noop } from 'es-toolkit';

import { getTokens } from '@/core/storage/identifiers';
import { watchCustomer } from '@/session/customer';

/** The access token may be renewed on the way; this one stands for the login. */
const readLogin = async () => (await getTokens()).refreshToken;

/** Holds one answer that was asked for before its screen was there. */
export function createAnswerAhead<Answer>(ask: () => Promise<Answer>) {
  let ahead: { answer: Promise<Answer>; login: Promise<string>; isStillTheirs: () => boolean } | undefined;
  return {
    start(): void {
      ahead = { login: readLogin(), isStillTheirs: watchCustomer(), answer: ask() };
      // A failure is for whoever takes it, and maybe nobody does.
      ahead.answer.catch(noop);
    },
    drop: (): void => (ahead = undefined),
    /** Gives that answer once, and only to whom it was asked for: a link may have logged a guest in. Else it asks. */
    async take(): Promise<Answer> {
      const taken = ahead;
      ahead = undefined;
      const isTheirs = taken && (await taken.login) === (await readLogin()) && taken.isStillTheirs();
      return isTheirs ? taken.answer : ask();
    },
  };
}
