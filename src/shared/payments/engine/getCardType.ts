import axios from 'axios';

import { GATEWAY_ORIGIN } from '@/config/origins';
import { logError } from '@/core/errors/logError';
import { readFailure } from '@/core/http';
import { openRecord, orElse, text } from '@/core/shape';

import type { ICardRange } from './types';

const USUAL_BRAND = 'MASTER';
/** Milliseconds. */
const TIME_LIMIT = 10_000;

const cardRange = openRecord({ brand: orElse(text, USUAL_BRAND), country: orElse(text, ''), bank: text });

/** The first six digits, which tell the issuer and nothing of the holder. */
export const cardRangeOf = (cardNumber = ''): string => cardNumber.replaceAll(/\D/g, '').slice(0, 6);

/** A card's brand or, in `full`, all that the gateway knows. "MASTER" when it knows nothing, "" when it can't be asked. */
export function getCardType(cardNumber: string | undefined, full?: false): Promise<string>;
export function getCardType(cardNumber: string | undefined, full: true): Promise<ICardRange | string>;
export async function getCardType(cardNumber: string | undefined, full = false): Promise<ICardRange | string> {
  try {
    const { data } = await axios.get(`${GATEWAY_ORIGIN}/cardbins/${cardRangeOf(cardNumber)}`, { timeout: TIME_LIMIT });
    const range = cardRange(data);
    if (!range) return USUAL_BRAND;
    return full ? range : range.brand;
  } catch (error) {
    // The error itself carries the address, and with it the digits.
    logError(new Error('The card range could not be had.'), {
      context: 'getCardType',
      status: readFailure(error).status,
    });
    return '';
  }
}
