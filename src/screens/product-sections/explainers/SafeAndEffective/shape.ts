/*
 * Describes one claim and the needed list of claims.
 */
import { address, filledList, needed, record, text } from '@/core/shape';

export const claim = record({ id: text, label: text, image: address });

export const safeAndEffective = record({ list: needed(filledList(claim)) });
