import { createContext } from 'react';

let moments = 0;

/** Numbers what happens in the order in which it does. By the clock, an answer and a press may fall into one moment. */
export const nextMoment = (): number => (moments += 1);

/**
 * The moment at which the answer was asked for from which the views inside are drawn. React Query hands out the old
 * object for an equal answer, so the answer itself doesn't tell that it is a new one.
 */
export const AskedAt = createContext(0);
