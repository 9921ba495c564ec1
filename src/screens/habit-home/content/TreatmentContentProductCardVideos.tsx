/*
 * Draws a video tile: a thumbnail with a badge for the duration, and the title below. A watched
 * video has a dimmed thumbnail with an icon over it. The tile keeps no state of its own. A press
 * hands the player's parameters, the ids and the title to `handleVideoClick`, which opens the
 * video and records it.
 */
import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { PlayIconWithoutBackground } from '@/lumo/src/components/common/VideoPlayer/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import type { TreatmentVideo } from './shape';
import type { ContentActions } from './useTreatmentContent';

interface Props extends Pick<ContentActions, 'handleVideoClick'> {
  item: TreatmentVideo;
  /**
   * Worked out by the product card, which also sorts by it, so the look and the position of a tile
   * agree.
   */
  isWatched: boolean;
  productId: string;
}

/**
 * The last two hex digits are the opacity: 90 is 144 of 255, about 56 percent, so the thumbnail
 * shows through behind the duration.
 */
const BADGE_SHADE = '#12121290';

/** One video in a product's row. */
export function TreatmentContentProductCardVideos({ item, isWatched, handleVideoClick, productId }: Props) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, SIZE } = useTheme().DLS;
  // The id may be missing in the data, while the handler takes a string, hence the empty default.
  // Title and link have their fallbacks in the shape already.
  const { video_id: videoId = '', title, thumbnail, duration, link, config, watchedIcon } = item;
  // `config` is spread after `video`, so a `video` entry in it would replace the link. The label
  // says 'watched' because dimming and icon are lost on a screen reader.
  return (
    <CustomPressable
      testID="treatment-video"
      accessibilityLabel={isWatched ? `${title}, watched` : title}
      style={styles.tile}
      onPress={() => handleVideoClick({ video: link, ...config }, videoId, productId, title)}
    >
      <View style={styles.box}>
        <OptimizedImage
          source={{ uri: thumbnail }}
          viewWidth="FULL"
          resizeMode="cover"
          style={[StyleSheet.absoluteFill, isWatched && styles.dimmed]}
        />
        {isWatched && <OptimizedImage source={{ uri: watchedIcon }} viewWidth="SMALL" style={styles.watched} />}
        <View style={styles.badge}>
          <PlayIconWithoutBackground width={SIZE[1.5]} height={SIZE[1.5]} />
          <Typography variant="tag-regular" color={COLOR.NEUTRALS.WHITE}>
            {duration}
          </Typography>
        </View>
      </View>
      <Typography variant="body-base-regular" numberOfLines={2}>
        {title}
      </Typography>
    </CustomPressable>
  );
}

/**
 * The thumbnail fills the box absolutely and takes no part in its layout, so the watched icon is
 * centred over it. `overflow` clips the thumbnail to the rounded corners. Dimming works by letting
 * the box's black background through at half opacity.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    tile: { width: SIZE[30], gap: SIZE[1] },
    box: {
      alignItems: 'center',
      justifyContent: 'center',
      height: SIZE[20],
      overflow: 'hidden',
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.NEUTRALS.BLACK,
    },
    dimmed: { opacity: 0.5 },
    watched: { width: SIZE[5], height: SIZE[5] },
    badge: {
      position: 'absolute',
      left: SIZE[1],
      bottom: SIZE[1],
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[0.5],
      paddingHorizontal: SIZE[1],
      paddingVertical: SIZE[0.25],
      borderRadius: BORDER_RADIUS[0.5],
      backgroundColor: BADGE_SHADE,
    },
  });
