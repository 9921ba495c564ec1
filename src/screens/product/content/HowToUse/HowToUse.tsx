/*
 * Shows a text with HTML in it above a picture. The shape lets an entry through when it has at
 * least one of the two, so the view has to cope with either missing.
 */
import { StyleSheet, View } from 'react-native';

import { address, provided, record, type Shaped, text } from '@/core/shape';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

/**
 * An empty text counts as none, so an entry with text '' and no image is turned away.
 */
export const howToUse = provided(record({ text, image: address }), (note) => Boolean(note.text || note.image));

/**
 * Gathers the separate props into the one data object that the view reads.
 */
export const HowToUseContainer = behindShape(howToUse, (data: WidgetProps<typeof howToUse>) => (
  <HowToUse data={data} />
));

/** A note on using a product, with a picture where there is one. */
export function HowToUse({ data }: { data?: Shaped<typeof howToUse> }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.block}>
      <Typography variant="body-base-regular">
        <RenderHtml>{data?.text}</RenderHtml>
      </Typography>
      <OptimizedImage source={{ uri: data?.image }} viewWidth="FULL" style={styles.picture} />
    </View>
  );
}

/**
 * On a screen narrower than SIZE[41] plus the padding, maxWidth shrinks the picture to the block,
 * while its height stays.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, SIZE } }: ITheme) =>
  StyleSheet.create({
    block: { gap: SIZE[2], paddingHorizontal: SIZE[2], paddingBottom: SIZE[2] },
    picture: { width: SIZE[41], maxWidth: '100%', height: SIZE[25], borderRadius: BORDER_RADIUS[2] },
  });
