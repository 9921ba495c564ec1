/*
 * Shows a product preview in the sheet, taking just urlKey and source from what was sent.
 */
import { record, text } from '@/core/shape';
import { PreviewOnThisScreen } from '@/shared/product/MiniProductPage';

const previewed = record({ urlKey: text, source: text });

export const ProductPreview = (sent: { closeBottomSheet: () => void }) => (
  <PreviewOnThisScreen data={previewed(sent) ?? {}} onClose={sent.closeBottomSheet} />
);
