import { delay } from 'es-toolkit';
import { useEffect, useRef, useState } from 'react';

import { cardRangeOf, getCardType } from '@/shared/payments/engine';
import { useVerifyReward } from '@/shared/payments/offers';

interface ILookup {
  status: 'none' | 'running' | 'failed' | 'answered';
  /** The brand. These three are "" while they aren't known. */
  cardProvider: string;
  cardProviderCountry: string;
  bank: string;
}

const UNKNOWN: ILookup = { status: 'none', cardProvider: '', cardProviderCountry: '', bank: '' };
const RANGE_LENGTH = 6;
/** Milliseconds before the next try. */
const PAUSE = 3000;

/** What the gateway knows of the card that is being typed. `lookUp` takes the number after each edit. */
export function useCardRange(): ILookup & { lookUp: (cardNumber: string) => Promise<void> } {
  const { verifyRewardOnCard } = useVerifyReward();
  const [lookup, setLookup] = useState(UNKNOWN);
  const asked = useRef<{ range: string }>(undefined);
  // Ends the tries.
  useEffect(() => () => void (asked.current = undefined), []);

  async function lookUp(cardNumber: string): Promise<void> {
    const range = cardRangeOf(cardNumber);
    if (range === asked.current?.range && lookup.status !== 'failed') return;
    const question = { range };
    asked.current = question;
    if (range.length < RANGE_LENGTH) return setLookup(UNKNOWN);

    setLookup({ ...UNKNOWN, status: 'running' });
    let answer = await getCardType(range, true);
    while (!answer && asked.current === question) {
      setLookup({ ...UNKNOWN, status: 'failed' });
      await delay(PAUSE);
      answer = await getCardType(range, true);
    }
    if (asked.current !== question) return;
    if (typeof answer === 'string' || !answer.brand) return setLookup({ ...UNKNOWN, status: 'answered' });
    // A card without a country counts as foreign.
    const cardProviderCountry = answer.country || 'NULL';
    setLookup({ status: 'answered', cardProvider: answer.brand, cardProviderCountry, bank: answer.bank ?? '' });
    void verifyRewardOnCard(range);
  }

  return { ...lookup, lookUp };
}
