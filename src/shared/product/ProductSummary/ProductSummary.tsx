import { View } from 'react-native';

import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';
import { textsOf } from '@/lumo/src/utils/serverData';

/** What a product is, in one paragraph. Its pieces follow each other without a break of their own. */
export function ProductSummary({ data }: { data?: readonly string[] | null }) {
  const { SIZE } = useTheme().DLS;
  return (
    <View style={{ paddingHorizontal: SIZE[2], paddingBottom: SIZE[3] }}>
      <Typography variant="body-base-regular">
        {textsOf(data).map((piece, position) => (
          <RenderHtml key={position}>{piece}</RenderHtml>
        ))}
      </Typography>
    </View>
  );
}
