/*
 * Joins the shared product summary to a shape with one list of texts.
 */
import { list, record, text } from '@/core/shape';
import { ProductSummary } from '@/shared/product/ProductSummary';
import { behindShape } from '@/widgets/runtime';

export const ProductSummaryContainer = behindShape(record({ data: list(text) }), ProductSummary);
