export { CheckDeliveryPincodeContainer } from './CheckDeliveryPincode/CheckDeliveryPincodeContainer';
export { HowDoesItDoItCardsContainer } from './explainers/HowDoesItDoItCard/HowDoesItDoItCardsContainer';
export { HowItsUsedContainer } from './explainers/HowItsUsed/HowItsUsedContainer';
export { HowWeCompareContainer } from './explainers/HowWeCompare/HowWeCompareContainer';
export { ProductDetailsContainer } from './ProductDetails/ProductDetailsContainer';
export { SafeAndEffectiveContainer } from './explainers/SafeAndEffective/SafeAndEffectiveContainer';
export { TextContainer } from './StringComponent/TextContainer';
export { WhatDoesProductDoContainer } from './explainers/WhatDoesProductDo/WhatDoesProductDoContainer';
