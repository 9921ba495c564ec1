import { StyleSheet, View } from 'react-native';

import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { textsOf } from '@/lumo/src/utils/serverData';

/** What a product is, in one paragraph. Its pieces follow each other without a break of their own. */
export function ProductSummary({ data }: { data?: readonly string[] | null }) {
  const styles = useThemedStyleSheet(getProductSummaryStyles);
  return (
    <View style={styles.block}>
      <Typography variant="body-base-regular">
        {textsOf(data).map((piece, position) => (
          <RenderHtml key={position}>{piece}</RenderHtml>
        ))}
      </Typography>
    </View>
  );
}

const getProductSummaryStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({ block: { paddingHorizontal: SIZE[2], paddingBottom: SIZE[3] } });
