export { CheckDeliveryPincodeContainer } from './CheckDeliveryPincode/CheckDeliveryPincode';
export { HowDoesItDoItCardsContainer } from './explainers/HowDoesItDoItCard/HowDoesItDoItCardsContainer';
export { HowItsUsedContainer } from './explainers/HowItsUsed/HowItsUsedContainer';
export { HowWeCompareContainer } from './explainers/HowWeCompare/HowWeCompare';
export { ProductDetailsContainer } from './ProductDetails/ProductDetailsContainer';
export { SafeAndEffectiveContainer } from './explainers/SafeAndEffective/SafeAndEffectiveContainer';
export { TextContainer } from './StringComponent/StringComponent';
export { WhatDoesProductDoContainer } from './explainers/WhatDoesProductDo/WhatDoesProductDoContainer';
