export { ImageContainer } from '@/lumo/src/components/common/ImageContainer';
export { ShowMore } from '@/lumo/src/components/common/ShowMore';

export { AvailableBalance } from './AvailableBalance';
export { InputField } from './InputField';
export { OfferBanner } from '@/shared/wallet/OfferBanner';
export { BonusItem } from './offers/BonusItem';
export { OfferItem } from './offers/OfferItem';
export { OfferItemsList } from './offers/OfferItemsList';
export { Pills } from './pills/Pills';
export { UpperSection } from './UpperSection';
