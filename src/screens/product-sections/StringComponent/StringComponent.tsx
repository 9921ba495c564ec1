import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';
import { behindShape } from '@/widgets/runtime';

import { textBlock } from './shape';

export const TextContainer = behindShape(textBlock, StringComponent);

export interface IStringComponentProps {
  /** May hold simple markup. */
  label?: string;
  numberOfLines?: number;
}

export function StringComponent({ label, numberOfLines = 200 }: IStringComponentProps) {
  const { COLOR, SIZE } = useTheme().DLS;
  if (!label) return null;
  return (
    <Typography
      variant="body-base-light"
      color={COLOR.TEXT.SECONDARY_TEXT}
      numberOfLines={numberOfLines}
      style={{ paddingHorizontal: SIZE[2] }}
    >
      <RenderHtml>{label}</RenderHtml>
    </Typography>
  );
}

StringComponent.context = ['index', 'sectionName'];
StringComponent.actions = ['onComponentInView'];
