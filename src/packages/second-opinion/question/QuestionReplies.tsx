/*
 * Draws the replies to an answer and animates a vertical line that links them to it. Layout
 * callbacks measure the whole block and the last reply, and from the two heights an effect works
 * out how far the line has to reach. The liked flags come from the shared store of liked comments,
 * keyed by reply id.
 */
import { useEffect, useState } from 'react';
import { Animated, type LayoutChangeEvent, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { BranchCurveIcon } from '@/lumo/src/components/core/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { LikeControl } from '../questions/card/controls';
import type { IReply } from '../shell/data/questionShapes';
import { useLikedCommentsStore } from '../shell/stores/idMaps';
import { AuthorLine } from './AuthorLine';
import { generateStyles } from './QuestionWithAnswer.styles';

/**
 * In milliseconds.
 */
const GROWTH_DURATION = 500;
/** Brings the line's end to where the last reply's curve leaves it. */
const TO_THE_JOINT = 26;

function useQuestionReplies() {
  // The initialiser runs once, so the same animated value serves all renders and the line grows on
  // from where it is.
  const [heightAnim] = useState(() => new Animated.Value(0));
  const [blockHeight, setBlockHeight] = useState(0);
  const [lastHeight, setLastHeight] = useState<number>();

  useEffect(() => {
    // Until the last reply has been measured, the end of the line is unknown and it stays at
    // height 0.
    if (lastHeight === undefined) return undefined;
    // The line ends near the top of the last reply, not at the bottom of the block. With a block
    // of 400 and a last reply of 150 it grows to 400 - 150 + 26 = 276. The lower bound keeps the
    // height from going negative while one measurement is newer than the other.
    const toValue = Math.max(0, blockHeight - lastHeight + TO_THE_JOINT);
    // The native driver cannot animate height, which is a layout property.
    const growth = Animated.timing(heightAnim, { toValue, duration: GROWTH_DURATION, useNativeDriver: false });
    growth.start();
    // Stops a growth still under way when a new measurement arrives, so that two animations do not
    // drive one value.
    return () => growth.stop();
  }, [blockHeight, lastHeight, heightAnim]);

  return {
    likedComments: useLikedCommentsStore((state) => state.likedComments),
    heightAnim,
    handleLayout: ({ nativeEvent }: LayoutChangeEvent) => setBlockHeight(nativeEvent.layout.height),
    handleLastItemLayout: ({ nativeEvent }: LayoutChangeEvent) => setLastHeight(nativeEvent.layout.height),
  };
}

/** The replies to an answer, as branches of a line that grows down from it. */
export function QuestionReplies({
  comments,
  onLike,
}: {
  comments: readonly IReply[];
  onLike: (reply: IReply) => void;
}) {
  const styles = useThemedStyleSheet(generateStyles);
  const { likedComments, heightAnim, handleLayout, handleLastItemLayout } = useQuestionReplies();
  if (comments.length === 0) return null;
  // The block's own onLayout gives the full height, and just the last reply gets the second
  // handler. It is found by identity, which holds because map and at read the same array. The line
  // is positioned absolutely and so does not add to the measured height.
  return (
    <View style={styles.replies} onLayout={handleLayout}>
      <Animated.View style={[styles.branchLine, { height: heightAnim }]} />
      {comments.map((reply) => (
        <View
          key={reply.id}
          style={styles.reply}
          onLayout={reply === comments.at(-1) ? handleLastItemLayout : undefined}
        >
          <BranchCurveIcon style={styles.branchCurve} />
          <AuthorLine author={reply.author} addedAt={reply.addedAt} />
          <Typography variant="body-base-regular">{reply.answerBody}</Typography>
          <View style={styles.controls}>
            <LikeControl
              subject="reply"
              likes={reply.likes}
              isLiked={likedComments[reply.id] === true}
              onPress={() => onLike(reply)}
            />
          </View>
        </View>
      ))}
    </View>
  );
}
