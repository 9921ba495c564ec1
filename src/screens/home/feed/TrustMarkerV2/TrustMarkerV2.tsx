/*
 * Shows a row of boxed pictures with a centred caption under each, which scrolls sideways when it
 * doesn't fit. The list is sifted before anything is drawn, and the whole frame stays away when
 * the widget is hidden or has no markers. A box takes its colour from its marker where one is
 * given, otherwise from the theme.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { recordsOf, textOf } from '@/lumo/src/utils/serverData';
import WidgetLayout from '@/widgets/frames/WidgetLayout';

interface ITrustMarker {
  image?: string;
  /** May hold simple markup. */
  text?: string;
  color?: { textColor?: string; imageBackgroundColor?: string } | null;
}

interface ITrustMarkerV2Props {
  shouldShow?: boolean;
  data?: readonly (ITrustMarker | null)[];
  layout?: { marginTop?: number } | null;
}

/** Reasons to trust us, each with a picture in a box. */
export function TrustMarkerV2({ shouldShow = true, data, layout }: ITrustMarkerV2Props) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, SIZE } = useTheme().DLS;
  // The prop type allows null entries, and destructuring one in the map below would throw, so the
  // list goes through recordsOf first.
  const markers = recordsOf(data);
  // Only the value true shows the widget: the default covers undefined, while null or the text
  // 'true' hides it. The hooks stand above this return because React needs them called in the same
  // order on each render.
  if (shouldShow !== true || markers.length === 0) return null;
  return (
    <WidgetLayout margin={{ top: layout?.marginTop ?? SIZE[5] }}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {markers.map(({ image, text, color }, index) => (
          <View key={index} style={styles.marker}>
            <View
              style={[styles.box, { backgroundColor: textOf(color?.imageBackgroundColor) || COLOR.BACKGROUND[100] }]}
            >
              <OptimizedImage source={{ uri: image }} viewWidth="SMALL" resizeMode="contain" style={styles.picture} />
            </View>
            <Typography variant="tag-regular" color={textOf(color?.textColor)} style={styles.text}>
              <RenderHtml>{text}</RenderHtml>
            </Typography>
          </View>
        ))}
      </ScrollView>
    </WidgetLayout>
  );
}

/**
 * With few markers flexGrow stretches the content to the width of the scroll view, which gives
 * justifyContent room to centre them. Marker and box share the width SIZE[13], so a caption wraps
 * under its own picture.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, SIZE } }: ITheme) =>
  StyleSheet.create({
    row: { flexGrow: 1, justifyContent: 'center', gap: SIZE[1], paddingHorizontal: SIZE[2] },
    marker: { width: SIZE[13], gap: SIZE[1] },
    box: { width: SIZE[13], height: SIZE[13], padding: SIZE[2], borderRadius: BORDER_RADIUS[2] },
    picture: { width: '100%', height: '100%' },
    text: { textAlign: 'center' },
  });
