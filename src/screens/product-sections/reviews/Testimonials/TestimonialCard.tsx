/*
 * Draws one customer's story as a card: photo, badge, title, text, and a footer with name,
 * verified mark and rating. The texts and the image come straight from the testimonial, while
 * sizes and colours come from the theme, with the photo measured by the window's width. The parts
 * of the card have no state and report no presses.
 */
import { StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Star from '@/lumo/src/components/common/Star';
import { Verified } from '@/lumo/src/components/common/Verified';
import Typography, { TypographyVariants } from '@/lumo/src/components/core/Typography';
import useThemedStyles, { type ICoreTheme } from '@/lumo/src/components/core/useThemedStyles';

import { storyPhotoSize } from '../../StoryRow';
import type { TestimonialRecord } from './shape';

const { BODY_BASE_BOLD, BODY_BASE_REGULAR, X_SMALL } = TypographyVariants;

export function TestimonialCard({ testimonial }: { testimonial: TestimonialRecord }) {
  // The hook returns the theme beside the styles, so the text colours below come from the same
  // theme as the style sheet.
  const [styles, { COLORS }] = useThemedStyles(generateStyles);
  const { BRAND_PRIMARY, SECONDARY } = COLORS.TYPOGRAPHY;
  // Badge and user may be missing, hence the optional access below. A badge without a colour of
  // its own takes the brand's. The rating is turned into a boolean before it decides on the star,
  // because a bare 0 would otherwise be rendered outside a text element, which React Native
  // rejects.
  const { image, badge, title, description, user, rating } = testimonial;
  return (
    <View style={styles.card}>
      <OptimizedImage source={{ uri: image }} viewWidth="HALF" style={styles.photo} />
      <View style={styles.badge}>
        <Typography variant={X_SMALL} color={badge?.labelColor ?? BRAND_PRIMARY}>
          {badge?.label}
        </Typography>
      </View>
      <Typography variant={BODY_BASE_BOLD} color={BRAND_PRIMARY}>
        {title}
      </Typography>
      <Typography variant={BODY_BASE_REGULAR} color={SECONDARY} style={styles.story}>
        {description}
      </Typography>
      <View style={styles.footer}>
        <Typography variant={BODY_BASE_BOLD} color={SECONDARY} style={styles.name}>
          {user?.name}
        </Typography>
        {user?.isVerified && <Verified />}
        {!!rating && (
          <>
            <Star width={18} height={18} />
            <Typography variant={BODY_BASE_REGULAR}>{rating}</Typography>
          </>
        )}
      </View>
    </View>
  );
}

/**
 * The story grows into spare height and so keeps the footer at the bottom of a stretched card. In
 * the footer the name may shrink, which leaves room for the mark and the rating beside a long
 * name.
 */
const generateStyles = ({ COLORS, SIZE, WINDOW_DIMENSIONS: { width } }: ICoreTheme) =>
  StyleSheet.create({
    card: { flexGrow: 1, gap: SIZE[1], padding: SIZE[2] },
    photo: {
      ...storyPhotoSize(width),
      alignSelf: 'center',
      maxWidth: '100%',
      borderRadius: SIZE[1],
    },
    badge: {
      alignSelf: 'flex-start',
      paddingVertical: SIZE[0.5],
      paddingHorizontal: SIZE[1],
      borderRadius: SIZE[0.5],
      backgroundColor: COLORS.BRAND('secondary')[500],
    },
    story: { flexGrow: 1 },
    footer: { flexDirection: 'row', alignItems: 'center', gap: SIZE[0.5] },
    name: { flexShrink: 1 },
  });
