/*
 * Builds the properties of reward payments and of choosing or adding an address. The address
 * events put the checkout partner's address facts first and the event's own values after them, so
 * the event wins where names coincide.
 */
import { gokwikAddresses } from '../commerce/addresses';
import { at } from '../commerce/readers';
import type { PropertyBuilder } from '../types';
import { properties, text } from '../vocabulary';

const REWARD = {
  'Reward Partner': text('title'),
  'Reward Amount': at('additionalPaymentData.split_amount'),
};

/**
 * Exactly 'card' gives 'Card'; null, a missing method or any other spelling gives 'Non Card'.
 */
export const processTwidRewardSelected = properties({
  'Reward Type': ({ applicableOnPaymentMethod }: { readonly applicableOnPaymentMethod?: string | null }) =>
    applicableOnPaymentMethod === 'card' ? 'Card' : 'Non Card',
  ...REWARD,
});

export const processTwidRewardFailure = properties(REWARD);

/**
 * The index counts from 0 and the rank from 1, so index 2 is rank 3. A missing address or index
 * also gives rank 1.
 */
const processAddress = properties({
  Source: text('source'),
  'Address Rank': ({ address }: { readonly address?: { readonly index?: number } | null }) => (address?.index ?? 0) + 1,
  state: at('address.state', ''),
  city: at('address.city', ''),
  pincode: at('address.pincode', ''),
});

export const processAddressSelected: typeof processAddress = (data, dataLayer) => ({
  ...gokwikAddresses(dataLayer, data.source ?? undefined),
  ...processAddress(data, dataLayer),
});

export const processAddAddressClicked: PropertyBuilder<{ readonly source?: string | null }> = (data, dataLayer) => ({
  ...gokwikAddresses(dataLayer, data.source ?? undefined),
  ...data,
});
