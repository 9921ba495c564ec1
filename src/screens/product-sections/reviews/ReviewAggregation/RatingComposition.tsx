import { View } from 'react-native';

import Star from '@/lumo/src/components/common/Star';
import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';

export interface IRatingCompositionProps {
  finalRating?: number | string;
}

export function RatingComposition({ finalRating }: IRatingCompositionProps) {
  const { COLOR, SIZE } = useTheme().DLS;
  if (!finalRating) return null;
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: SIZE[0.5] }}>
      <Typography variant="heading-lg-regular" color={COLOR.SUCCESS[500]}>
        {finalRating}
      </Typography>
      <Star />
    </View>
  );
}
