import { View } from 'react-native';

import type { Shaped } from '@/core/shape';
import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';

import type { paletteHeader } from './shape';

export function WidgetHeader({ title, config }: Shaped<typeof paletteHeader>) {
  const { SIZE } = useTheme().DLS;
  return (
    <View style={{ flexDirection: 'row', marginBottom: SIZE[2] }}>
      <Typography variant="heading-sm-bold" numberOfLines={config?.maxLinesOfTitle || 1}>
        {title}
      </Typography>
    </View>
  );
}
