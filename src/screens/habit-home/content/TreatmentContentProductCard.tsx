/*
 * Draws one product with its picture, name and benefit, an optional status pill, and a section of
 * videos that opens and closes. Whether the section is open and which videos count as watched
 * comes in through props; the card works out the rest on each render. A tap on the heading reports
 * the product's id, a tap on a video goes through the tile to `handleVideoClick`, and both return
 * as changed lists. A product without videos has neither heading nor row.
 */
import { sortBy } from 'es-toolkit';
import { ScrollView, StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import ChevronSVG from '@/widgets/common/ChevronSVG';

import type { TreatmentProduct, TreatmentVideo } from './shape';
import { TreatmentContentProductCardVideos } from './TreatmentContentProductCardVideos';
import type { ContentActions, ContentState } from './useTreatmentContent';

interface Props extends Pick<ContentState, 'watchedVideoIds' | 'openProductAccordions'> {
  product: TreatmentProduct;
  actions: ContentActions;
}

/**
 * Puts the videos still to be watched first and keeps the given order within both groups. With
 * videos a, b and c, of which a is watched, the result is b, c, a with the places 1, 2, 0.
 */
function unwatchedFirst(videos: readonly TreatmentVideo[], watchedIds: readonly string[]) {
  // The test for undefined comes first, so a video without an id counts as unwatched whatever the
  // list holds.
  const tiles = videos.map((item, place) => ({
    item,
    place,
    isWatched: item.video_id !== undefined && watchedIds.includes(item.video_id),
  }));
  // False sorts before true, and `place` settles the ties. The place is also the tile's key, so a
  // tile that moves to the back after being watched remains the same element for React.
  return sortBy(tiles, ['isWatched', 'place']);
}

export function TreatmentContentProductCard({ product, actions, watchedVideoIds, openProductAccordions }: Props) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR } = useTheme().DLS;
  const { product_id: productId, name, improves, improvesPrefix, showStatusPill, statusPill, accordion } = product;
  // A product may come without an accordion, or with one that has no videos; both end as an empty
  // list here.
  const videos = unwatchedFirst(accordion?.videos ?? [], watchedVideoIds);
  // Decides three things together: the heading, the row, and the picture's lower left corner,
  // which is rounded only when nothing follows beneath it.
  const hasVideos = videos.length > 0;
  // Looked up by product id, the same value the heading's press hands to `handleAccordionClick`;
  // the two have to agree or the section wouldn't open.
  const isOpen = openProductAccordions.includes(productId);
  return (
    <View style={[styles.card, showStatusPill && styles.belowPill]}>
      <View style={styles.product}>
        <OptimizedImage
          source={{ uri: product.prod_img }}
          viewWidth="FULL"
          resizeMode="cover"
          style={[styles.picture, !hasVideos && styles.inCorner]}
        />
        <View style={styles.texts}>
          <Typography variant="body-base-bold" numberOfLines={1}>
            {name}
          </Typography>
          {improves && (
            <Typography variant="tag-regular" numberOfLines={2}>
              <Typography variant="tag-bold" color={COLOR.PRIMARY[500]}>{`${improvesPrefix} `}</Typography>
              {improves}
            </Typography>
          )}
        </View>
      </View>
      {showStatusPill && (
        <View style={[styles.pill, { backgroundColor: statusPill?.statusBackgroundColor }]}>
          <Typography variant="tag-regular">{statusPill?.title}</Typography>
        </View>
      )}
      {hasVideos && (
        <CustomPressable
          aria-expanded={isOpen}
          accessibilityLabel={[accordion?.title, name].filter(Boolean).join(': ')}
          style={styles.heading}
          onPress={() => actions.handleAccordionClick(productId)}
        >
          <Typography variant="body-base-bold" style={styles.headingText}>
            {accordion?.title}
          </Typography>
          <View style={!isOpen && styles.turned}>
            <ChevronSVG strokeColor={COLOR.TEXT.PRIMARY_TEXT} />
          </View>
        </CustomPressable>
      )}
      {hasVideos && isOpen && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.videos}>
          {videos.map(({ item, place, isWatched }) => (
            <TreatmentContentProductCardVideos
              key={place}
              item={item}
              isWatched={isWatched}
              productId={productId}
              handleVideoClick={actions.handleVideoClick}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * The pill is lifted out of the card's top edge by SIZE[1.5], and `belowPill` raises the top
 * margin from step 2 to step 3.5 to make room for it. That style has to come after `card` in the
 * array to win. The card must not clip its content, or the pill would be cut off; for that reason
 * the picture rounds its own corners. The chevron is turned by 180 degrees while the section is
 * closed.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      marginTop: SIZE[2],
      marginHorizontal: SIZE[2],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    belowPill: { marginTop: SIZE[3.5] },
    pill: {
      position: 'absolute',
      top: -SIZE[1.5],
      right: SIZE[1.5],
      paddingHorizontal: SIZE[1],
      paddingVertical: SIZE[0.25],
      borderWidth: STROKE[2],
      borderColor: COLOR.ERROR[300],
      borderRadius: BORDER_RADIUS[2],
    },
    product: { flexDirection: 'row', alignItems: 'center' },
    picture: { width: SIZE[11], height: SIZE[11], borderTopLeftRadius: BORDER_RADIUS[1] },
    inCorner: { borderBottomLeftRadius: BORDER_RADIUS[1] },
    texts: { flex: 1, gap: SIZE[0.5], padding: SIZE[1.5] },
    heading: {
      flexDirection: 'row',
      alignItems: 'center',
      padding: SIZE[1.5],
      borderTopWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
    },
    headingText: { flex: 1 },
    turned: { transform: [{ rotate: '180deg' }] },
    videos: { gap: SIZE[2], paddingHorizontal: SIZE[1.5], paddingBottom: SIZE[1.5] },
  });
