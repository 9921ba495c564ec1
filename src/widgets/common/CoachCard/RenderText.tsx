/*
 * Shows one text of the card in `Typography`, with its markup drawn by `RenderHtml`.
 */
import type { StyleProp, TextStyle } from 'react-native';

import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography, { type ITypographyProps } from '@/lumo/src/components/common/Typography';
import { textOf } from '@/lumo/src/utils/serverData';

interface IRenderTextProps extends Omit<ITypographyProps, 'children' | 'style'> {
  /** May hold simple markup. */
  text?: string | number;
  styles?: StyleProp<TextStyle>;
}

/** Takes no room without a text. */
export function RenderText({ text, variant = 'tag-regular', styles, ...rest }: IRenderTextProps) {
  // The check is made on the converted text, and an empty one gives null: otherwise the banner's
  // padding and background would remain as an empty strip.
  const shown = textOf(text);
  return shown ? (
    <Typography variant={variant} style={styles} {...rest}>
      <RenderHtml>{shown}</RenderHtml>
    </Typography>
  ) : null;
}
