import { list, orElse, record, text } from '@/core/shape';

export const productDetails = record({ productDetails: orElse(list(text), []) });
