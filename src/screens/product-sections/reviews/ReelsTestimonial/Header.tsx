import { View } from 'react-native';

import type { Shaped } from '@/core/shape';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';

import type { reelsHeader } from './shape';

export function Header({ title, subTitle }: Shaped<typeof reelsHeader>) {
  const { SIZE } = useTheme().DLS;
  if (!title?.text && !subTitle?.text) return null;
  return (
    <View style={{ marginHorizontal: SIZE[2] }}>
      {!!title?.text && (
        <Typography variant={title.variant} style={{ marginBottom: SIZE[1] }}>
          <RenderHtml>{title.text}</RenderHtml>
        </Typography>
      )}
      {!!subTitle?.text && (
        <Typography variant={subTitle.variant}>
          <RenderHtml>{subTitle.text}</RenderHtml>
        </Typography>
      )}
    </View>
  );
}
