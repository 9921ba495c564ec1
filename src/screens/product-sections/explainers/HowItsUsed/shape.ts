import { address, list, orElse, record, text } from '@/core/shape';

export const usageStep = record({ id: text, text, image: address });

export const howItsUsed = record({ list: orElse(list(usageStep), []), note: orElse(text, '') });
