/*
 * Lays out an answered question as heading, full text and a row of like, bookmark and share
 * controls, with the children, such as the answer, below. It keeps no state: flags and handlers
 * come from the parent, and the main component passes them on to the footer as a bundle. Each part
 * picks what it needs from the same question item.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { ShareIcon } from '@/lumo/src/components/core/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { BookmarkControl, LikeControl, SIDEWAYS } from '../questions/card/controls';
import { READING_TEXT } from '../questions/card/Question.styles';
import { type CategoryImageMap, QuestionHeading } from '../questions/card/QuestionHeading';
import type { QuestionItem } from '../shell/data/questionShapes';
import { generateStyles } from './QuestionWithAnswer.styles';

interface IAnsweredQuestionProps {
  /**
   * The like count shown in the footer is read from the question's meta, while isLiked comes
   * separately. The parent has to keep the two in step.
   */
  question: QuestionItem;
  categoryImageMap?: CategoryImageMap;
  isLiked: boolean;
  isBookmarked: boolean;
  onLike: () => void;
  onBookmark: () => void;
  onShare: () => void;
  children?: ReactNode;
}

/** The whole question, uncut, above its answer. */
export function AnsweredQuestion({ question, categoryImageMap, children, ...footer }: IAnsweredQuestionProps) {
  // The rest object holds the two flags and the three handlers, so a new footer prop added to the
  // interface gets through without a change here.
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.question}>
      <AnsweredQuestionHeader question={question} categoryImageMap={categoryImageMap} />
      <AnsweredQuestionBody body={question.questionBody} />
      <AnsweredQuestionFooter question={question} {...footer} />
      {children}
    </View>
  );
}

/**
 * Every part of meta may be missing: the name then becomes an empty string, and the time is passed
 * on as undefined.
 */
const AnsweredQuestionHeader = ({
  question: { title, category, meta },
  categoryImageMap,
}: Pick<IAnsweredQuestionProps, 'question' | 'categoryImageMap'>) => (
  <QuestionHeading
    title={title}
    askedBy={meta?.author?.displayName ?? ''}
    separator="."
    timeStamp={meta?.timeStamp}
    category={category}
    categoryImageMap={categoryImageMap}
  />
);

/**
 * A question may consist of its title alone; the text element is then empty but still takes up its
 * bottom margin.
 */
function AnsweredQuestionBody({ body }: { body?: string }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <Typography variant={READING_TEXT} style={styles.body}>
      {body}
    </Typography>
  );
}

function AnsweredQuestionFooter({
  question,
  isLiked,
  isBookmarked,
  onLike,
  onBookmark,
  onShare,
}: IAnsweredQuestionProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // Share is called through a wrapper so that the press event does not reach the handler as an
  // argument. SIDEWAYS widens the touch area of an icon that has no text beside it.
  return (
    <View style={styles.controls}>
      <LikeControl subject="question" likes={question.meta?.likeCount} isLiked={isLiked} onPress={onLike} />
      <BookmarkControl isBookmarked={isBookmarked} onPress={onBookmark} />
      <CustomPressable accessibilityLabel="Share" hitSlop={SIDEWAYS} style={styles.control} onPress={() => onShare()}>
        <ShareIcon />
      </CustomPressable>
    </View>
  );
}
