/*
 * Provides the like and bookmark controls that sit under a post. Neither keeps a state: the flag
 * comes from the caller, a press goes back to it, and the new look follows with the next flag.
 * Both say in their label what a press will do, not what the state is.
 */
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { BookmarkIcon, ThumbsUpIcon } from '@/lumo/src/components/core/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { generateStyles } from './Question.styles';

/**
 * Widens the area that reacts to a touch by 12 on either side without moving the layout. The
 * height needs no such help, as the control's style sets a minimum.
 */
export const SIDEWAYS = { left: 12, right: 12 };

interface ILikeControlProps {
  /** What is liked, for screen readers. */
  subject: 'question' | 'answer' | 'reply';
  /** The back end's count, which leaves out the customer's own like. */
  likes?: number;
  /**
   * Also decides whether one is added to the count, so it must stand for the customer's own like.
   */
  isLiked: boolean;
  onPress: () => void;
}

export function LikeControl({ subject, likes = 0, isLiked, onPress }: ILikeControlProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const mark = useTheme().DLS.COLOR.PRIMARY[500];
  // With 4 likes from others and one's own the count is 5. With none from others it is 1, and the
  // label reads 'Unlike question, 1 like', in the singular.
  const count = isLiked ? likes + 1 : likes;
  return (
    <CustomPressable
      accessibilityLabel={`${isLiked ? 'Unlike' : 'Like'} ${subject}, ${count} ${count === 1 ? 'like' : 'likes'}`}
      hitSlop={SIDEWAYS}
      style={styles.control}
      onPress={() => onPress()}
    >
      <ThumbsUpIcon {...(isLiked && { color: mark, fill: mark })} />
      <Typography variant="tag-regular" style={styles.count}>
        {count}
      </Typography>
    </CustomPressable>
  );
}

/**
 * There is no text beside this icon, so the label is all that a screen reader has to go by.
 */
export function BookmarkControl({ isBookmarked, onPress }: { isBookmarked: boolean; onPress: () => void }) {
  const styles = useThemedStyleSheet(generateStyles);
  // Used for outline and filling alike when the flag is set. Otherwise the spread of false adds no
  // props, and the icon keeps its own defaults.
  const mark = useTheme().DLS.COLOR.PRIMARY[500];
  return (
    <CustomPressable
      accessibilityLabel={isBookmarked ? 'Remove bookmark' : 'Bookmark'}
      hitSlop={SIDEWAYS}
      style={styles.control}
      onPress={() => onPress()}
    >
      <BookmarkIcon {...(isBookmarked && { color: mark, fill: mark })} />
    </CustomPressable>
  );
}
