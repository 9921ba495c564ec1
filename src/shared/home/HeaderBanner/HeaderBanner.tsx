/*
 * Draws a banner with a title and a subtitle in its left half and a picture at the right edge. The
 * title goes through the HTML renderer, with the number of contacts put in front when there is
 * one, whereas the subtitle is shown as plain text.
 */
import { StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { numberOf, textOf } from '@/lumo/src/utils/serverData';

export interface IHeaderBannerData {
  /** May carry simple markup. */
  title?: string;
  subTitle?: string;
  image?: { url?: string } | null;
  /** Stands before the title. */
  numberOfContacts?: number;
}

/** Words on the left, a picture on the right. */
export function HeaderBanner({ widgetData }: { widgetData?: IHeaderBannerData | null }) {
  // Stays above the return for missing data, since hooks have to run on each render.
  const styles = useThemedStyleSheet(generateStyles);
  if (!widgetData) return null;
  const { title, subTitle, image, numberOfContacts } = widgetData;
  // A count of 0 is treated like a missing one and leaves the title alone. With 3 and the title
  // "friends here", the banner reads "3 friends here".
  const count = numberOf(numberOfContacts);
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <Typography variant="subheading-bold">
          <RenderHtml>{count ? `${count} ${textOf(title)}` : textOf(title)}</RenderHtml>
        </Typography>
        <Typography variant="tag-regular" style={styles.subTitle}>
          {textOf(subTitle)}
        </Typography>
      </View>
      <OptimizedImage
        source={{ uri: textOf(image?.url) }}
        viewWidth="HALF"
        resizeMode="contain"
        style={styles.picture}
      />
    </View>
  );
}

/**
 * The picture's width follows from its height: 146 times 1.2 makes about 175 points.
 */
const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'space-between', backgroundColor: COLOR.SECONDARY[500] },
    words: { width: '50%', gap: SIZE[1], paddingLeft: SIZE[2], paddingTop: SIZE[3] },
    subTitle: { color: COLOR.TEXT.SECONDARY_TEXT },
    picture: { height: 146, aspectRatio: 1.2 },
  });
