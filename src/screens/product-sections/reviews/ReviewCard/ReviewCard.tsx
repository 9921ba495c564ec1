import { StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Ratings from '@/lumo/src/components/common/Ratings';
import Typography from '@/lumo/src/components/common/Typography';
import { Verified } from '@/lumo/src/components/common/Verified';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

interface IAuthor {
  avatar?: string;
  name?: string;
  isVerified?: boolean;
  subtext?: string;
}

export interface IReviewCardProps {
  image?: string;
  rating?: number | string;
  /** Of what was reviewed. */
  name?: string;
  title?: string;
  description?: string;
  author?: IAuthor;
}

/** One review, with its author at the bottom edge. */
export function ReviewCard({ image, rating, name, title, description, author }: IReviewCardProps) {
  const { PRIMARY } = useTheme().DLS.COLOR;
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.card}>
      {!!(image || rating || name) && (
        <View style={styles.row}>
          <OptimizedImage source={{ uri: image }} viewWidth="SMALL" style={styles.image} />
          <View style={styles.column}>
            <Ratings rating={rating} backgroundColor={PRIMARY[500]} />
            {!!name && (
              <Typography variant="subheading-regular" numberOfLines={2}>
                {name}
              </Typography>
            )}
          </View>
        </View>
      )}
      {!!title && <Typography variant="body-base-bold">{title}</Typography>}
      {!!description && (
        <Typography variant="body-base-regular" numberOfLines={6}>
          {description}
        </Typography>
      )}
      {author && <Author {...author} />}
    </View>
  );
}

function Author({ avatar, name, isVerified, subtext }: IAuthor) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={[styles.row, styles.author]}>
      <OptimizedImage source={{ uri: avatar }} viewWidth="SMALL" style={styles.avatar} />
      <View style={styles.column}>
        <View style={styles.nameRow}>
          {!!name && <Typography variant="tag-bold">{name}</Typography>}
          {isVerified && <Verified />}
        </View>
        {!!subtext && <Typography variant="tag-regular">{subtext}</Typography>}
      </View>
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      flexGrow: 1,
      width: '100%',
      gap: SIZE[1],
      padding: SIZE[2],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[500],
      boxShadow: `0 1px 6px ${convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.15)}`,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5] },
    column: { flex: 1, alignItems: 'flex-start', gap: SIZE[0.25] },
    image: { width: SIZE[8], height: SIZE[8], borderRadius: BORDER_RADIUS[1] },
    author: { marginTop: 'auto', paddingTop: SIZE[1] },
    avatar: {
      width: SIZE[5],
      height: SIZE[5],
      borderRadius: SIZE[2.5],
      borderWidth: STROKE[2],
      borderColor: COLOR.PRIMARY[500],
    },
    nameRow: { flexDirection: 'row', alignItems: 'center', gap: SIZE[0.5] },
  });
