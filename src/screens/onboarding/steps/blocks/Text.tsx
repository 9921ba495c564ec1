/*
 * Shows a step's HTML text in the typography variant it names, or in body-base-regular without
 * one, and opens its links in a sheet.
 */
import { filledText, needed, orElse, record, textStyle } from '@/core/shape';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';

import { stepView } from '../step';

export const richText = record({
  text: needed(filledText),
  variant: orElse(filledText, 'body-base-regular'),
  style: textStyle,
});

export const Text = stepView(richText, ({ data: { text, variant, style } }) => (
  <Typography variant={variant} style={style}>
    <RenderHtml linksOpenInSheet>{text}</RenderHtml>
  </Typography>
));
