/*
 * Describes the widget's data: a needed, filled list of texts.
 */
import { filledList, needed, record, text } from '@/core/shape';

export const productDetails = record({ productDetails: needed(filledList(text)) });
