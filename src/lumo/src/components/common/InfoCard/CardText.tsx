import { color as colorShape } from '@/core/shape';

import { textOf } from '../../../utils/serverData';
import RenderHtml from '../RenderHtml';
import Typography, { type ITypographyProps } from '../Typography';

/** A text of a page, with the look that the page gives it. */
export interface ICardText {
  /** May hold simple markup. */
  text?: string;
  variant?: ITypographyProps['variant'];
  color?: string;
}

interface ICardTextProps {
  content?: ICardText | null;
  /** The look of what the page says nothing of. */
  variant: ITypographyProps['variant'];
  color: string;
}

export function CardText({ content, variant, color }: ICardTextProps) {
  const text = textOf(content?.text);
  if (!text) return null;
  return (
    <Typography variant={content?.variant || variant} color={colorShape(content?.color) ?? color}>
      <RenderHtml>{text}</RenderHtml>
    </Typography>
  );
}
