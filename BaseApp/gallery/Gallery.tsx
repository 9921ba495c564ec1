import { ScrollView } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { type TypographyVariant, useTheme } from '@/lumo/src/theme';

export function Gallery() {
  const { VARIANTS } = useTheme().DLS.TYPOGRAPHY;
  return (
    <ScrollView>
      {(Object.keys(VARIANTS) as TypographyVariant[]).map((variant) => (
        <Typography key={variant} variant={variant}>
          {variant}
        </Typography>
      ))}
    </ScrollView>
  );
}
