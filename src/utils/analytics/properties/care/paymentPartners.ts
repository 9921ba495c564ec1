import { gokwikAddresses } from '../commerce';
import type { PropertyBuilder } from '../types';
import { properties, text } from '../vocabulary';

interface RewardAmount {
  readonly additionalPaymentData?: { readonly split_amount?: number | string | null } | null;
}

const REWARD = {
  'Reward Partner': text('title'),
  'Reward Amount': ({ additionalPaymentData }: RewardAmount) => additionalPaymentData?.split_amount,
};

export const processTwidRewardSelected = properties({
  'Reward Type': ({ applicableOnPaymentMethod }: { readonly applicableOnPaymentMethod?: string | null }) =>
    applicableOnPaymentMethod === 'card' ? 'Card' : 'Non Card',
  ...REWARD,
});

export const processTwidRewardFailure = properties(REWARD);

interface ChosenAddress {
  readonly index?: number;
  readonly state?: string;
  readonly city?: string;
  readonly pincode?: string;
}

interface AddressSelected {
  readonly source?: string;
  readonly address?: ChosenAddress | null;
}

const processAddress = properties({
  'Address Rank': ({ index = 0 }: { readonly index?: number }) => index + 1,
  state: text('state', ''),
  city: text('city', ''),
  pincode: text('pincode', ''),
});

export const processAddressSelected: PropertyBuilder<AddressSelected> = ({ source, address }, dataLayer) => ({
  ...gokwikAddresses(dataLayer, source),
  Source: source,
  ...processAddress(address ?? {}, dataLayer),
});

export const processAddAddressClicked: PropertyBuilder<{ readonly source?: string }> = (data, dataLayer) => ({
  ...gokwikAddresses(dataLayer, data.source),
  ...data,
});
