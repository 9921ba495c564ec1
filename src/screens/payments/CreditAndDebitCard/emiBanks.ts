import { filledText, needed, record, type Shaped, text } from '@/core/shape';

/** A bank that lends instalments at no cost. Its limits may be numbers, numeric texts or empty. */
export const emiBank = record({
  label: needed(filledText),
  /** The gateway's code of it. */
  value: needed(filledText),
  emiOfferId: text,
  minimumAmount: text,
  maximumAmount: text,
});
export type IEmiBank = Shaped<typeof emiBank>;

const wordsOf = (name: string) =>
  ` ${name
    .toLowerCase()
    .replaceAll(/[^a-z\d]+/g, ' ')
    .trim()} `;

/** The gateway writes an issuer in its own way: "HDFC BANK LIMITED" for "HDFC Bank". */
const isIssuer = (issuer: string, { label, value }: IEmiBank) =>
  [label, value].some((name) => wordsOf(issuer).includes(wordsOf(name)));

/** Of a card whose issuer isn't known, the gateway decides. */
export const matchEmiBank = (issuer: string, supportedBanks: readonly IEmiBank[], selectedBank?: IEmiBank) => ({
  noEmiForCard: !!issuer && !supportedBanks.some((bank) => isIssuer(issuer, bank)),
  matchProviderBank: !issuer || !selectedBank || isIssuer(issuer, selectedBank),
});
