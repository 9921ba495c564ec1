import { View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';
import { numberOf, textOf } from '@/lumo/src/utils/serverData';

export interface IWidgetHeaderProps {
  header?: { title?: string; config?: { maxLinesOfTitle?: number } | null } | null;
}

export function WidgetHeader({ header }: IWidgetHeaderProps) {
  const { SIZE } = useTheme().DLS;
  const title = textOf(header?.title);
  if (!title) return null;
  return (
    <View style={{ flexDirection: 'row', marginBottom: SIZE[2] }}>
      <Typography variant="heading-sm-bold" numberOfLines={numberOf(header?.config?.maxLinesOfTitle) || 1}>
        {title}
      </Typography>
    </View>
  );
}
