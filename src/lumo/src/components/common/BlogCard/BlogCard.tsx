/*
 * Renders a teaser for a blog post from server data. The texts go through `textOf` first, and the
 * teaser, the tag and the button are left out when nothing remains of theirs. A press does not
 * navigate by itself: it hands the post's id and its web address to the page's `onReadMore`.
 */
import { View } from 'react-native';

import { ORIGINS } from '@/config/origins';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import { textOf } from '../../../utils/serverData';
import CustomPressable from '../CustomPressable';
import OptimizedImage from '../OptimizedImage';
import Typography from '../Typography';
import { generateStyles } from './BlogCard.styles';

export interface IBlogCardProps {
  id?: string | number;
  /** Address of the picture. */
  image?: string;
  title?: string;
  thumbnailTextContent?: string;
  /** A label on the picture. */
  tag?: string;
  /** An empty text hides the button. */
  ctaButtonText?: string;
  /** The post's name in its web address. */
  blogKey?: string;
  /**
   * The id is undefined when the card came without one; the address is built in any case.
   */
  actions?: { onReadMore?: (id: string | number | undefined, url: string) => void };
}

/**
 * Widens the touch area by 8 above and below without changing how the button looks.
 */
const BUTTON_HIT_SLOP = { top: 8, bottom: 8 };

/**
 * `texts` collects the props that are not named here, among them the title, the teaser and the
 * tag, which are read only through `textOf`.
 */
export function BlogCard({ id, image, blogKey, actions, ctaButtonText = 'Read More', ...texts }: IBlogCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { SECONDARY_TEXT } = useTheme().DLS.COLOR.TEXT;
  const teaser = textOf(texts.thumbnailTextContent);
  const tag = textOf(texts.tag);
  const label = textOf(ctaButtonText);
  return (
    <View style={styles.card}>
      <OptimizedImage source={{ uri: image }} viewWidth="FULL" style={styles.banner} />
      <Typography variant="body-base-bold" numberOfLines={2} style={styles.title}>
        {textOf(texts.title)}
      </Typography>
      {!!teaser && (
        <Typography variant="tag-regular" color={SECONDARY_TEXT} numberOfLines={4} style={styles.teaser}>
          {teaser}
        </Typography>
      )}
      {!!image && !!tag && (
        <View style={styles.tag}>
          <Typography variant="tag-regular">{tag}</Typography>
        </View>
      )}
      {!!label && (
        <CustomPressable
          hitSlop={BUTTON_HIT_SLOP}
          style={styles.button}
          onPress={() => actions?.onReadMore?.(id, `${ORIGINS.blog}/blog/${textOf(blogKey)}`)}
        >
          <Typography variant="cta-label-sm">{label}</Typography>
        </CustomPressable>
      )}
    </View>
  );
}

// Names the page actions that the card calls; keep it in step with the keys of `actions` in the
// props.
BlogCard.actions = ['onReadMore'];
