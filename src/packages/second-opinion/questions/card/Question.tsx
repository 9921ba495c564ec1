/*
 * Draws a question as a card: heading, clamped text, the beginning of the answer if there is one,
 * and a footer with the controls. Heading and text form one pressable that opens the question. The
 * footer lies outside it, so a like or a bookmark doesn't open the question as well. The card
 * keeps no state: flags come in as props, and presses go out through the handlers.
 */
import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import ClampedText from '@/lumo/src/components/core/ClampedText';
import { ChevronRightIcon, MessageCheckSquareIcon, SquareIcon } from '@/lumo/src/components/core/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import type { AnswerItem, QuestionItem } from '../../shell/data/questionShapes';
import { BookmarkControl, LikeControl } from './controls';
import { generateStyles, READING_TEXT } from './Question.styles';
import { type CategoryImageMap, QuestionHeading } from './QuestionHeading';
import { shortName, shortTitle } from './shortened';

/**
 * Takes the question first and returns the handler for the press. The card calls it while drawing,
 * so the outer function must do nothing but bind, and the effect belongs in the inner one.
 */
type HandlerFor = (question: QuestionItem) => () => void;

/**
 * The optional flags and the reply text are not read by the card itself. They travel in the rest
 * of the props to the footer, which sets their defaults.
 */
interface IQuestionProps {
  question: QuestionItem;
  categoryImageMap?: CategoryImageMap;
  isLiked?: boolean;
  isBookmarked?: boolean;
  /**
   * Replaces the wording of the link to the answer.
   */
  viewDoctorReplyCta?: string;
  /**
   * Called with the question at the moment of the press, unlike the handlers below, which are
   * bound beforehand.
   */
  onQuestionClick: (question: QuestionItem) => void;
  onLikePress: HandlerFor;
  onBookmarkPress: HandlerFor;
  /**
   * For the link at the end of the footer.
   */
  onReplyPress: HandlerFor;
}

/** A question in a list, with the beginning of its answer. */
export function Question({
  question,
  categoryImageMap,
  onQuestionClick,
  onLikePress,
  onBookmarkPress,
  onReplyPress,
  ...footer
}: IQuestionProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // The meta part may be missing, so the like count is read from it with care and the footer may
  // get undefined.
  const { title, category, meta, questionBody, answer } = question;
  return (
    <View testID="questionCard" style={styles.card}>
      <CustomPressable onPress={() => onQuestionClick(question)}>
        <QuestionHeader meta={meta} category={category} title={title} categoryImageMap={categoryImageMap} />
        <QuestionBody body={questionBody} answer={answer} />
      </CustomPressable>
      <QuestionFooter
        {...footer}
        likeCount={meta?.likeCount}
        onLikePress={onLikePress(question)}
        onBookmarkPress={onBookmarkPress(question)}
        onReplyPress={onReplyPress(question)}
      />
    </View>
  );
}

/**
 * Takes its types from the question and the card, so a change there shows up here at compile time.
 */
type HeaderProps = Pick<QuestionItem, 'meta' | 'category' | 'title'> & Pick<IQuestionProps, 'categoryImageMap'>;

/**
 * Shortens title and name for the list, which the shared heading leaves to its callers. The rest,
 * named icon, holds the category and the image map that pick the picture.
 */
const QuestionHeader = ({ meta, title, ...icon }: HeaderProps) => (
  <QuestionHeading
    {...icon}
    title={shortTitle(title)}
    askedBy={shortName(meta?.author?.displayName)}
    separator="•"
    timeStamp={meta?.timeStamp}
  />
);

/**
 * Both texts are clamped, to three lines for the question and two for the answer, so that a long
 * one can't stretch the card.
 */
function QuestionBody({ body, answer }: { body?: string; answer?: AnswerItem }) {
  const styles = useThemedStyleSheet(generateStyles);
  // The answer's text fades into SECONDARY[500], which is also the background of its box in the
  // styles. Change the two together, or the fade shows as a patch of another colour.
  const { SECONDARY } = useTheme().DLS.COLOR;
  return (
    <>
      <ClampedText variant={READING_TEXT} numberOfLines={3}>
        {body}
      </ClampedText>
      {answer && (
        <View style={styles.answer}>
          <SquareIcon color={SECONDARY[400]} style={styles.tip} />
          <Typography variant="tag-bold">{answer.answerLabel}</Typography>
          <ClampedText variant="body-base-regular" numberOfLines={2} fadeColor={SECONDARY[500]}>
            {answer.body}
          </ClampedText>
        </View>
      )}
    </>
  );
}

/**
 * The handlers are already bound to the question here, so the footer never needs to know which one
 * it belongs to.
 */
interface IFooterProps extends Pick<IQuestionProps, 'isLiked' | 'isBookmarked' | 'viewDoctorReplyCta'> {
  /**
   * Passed on without the customer's own like, which the like control adds.
   */
  likeCount?: number;
  onLikePress: () => void;
  onBookmarkPress: () => void;
  onReplyPress: () => void;
}

/**
 * Flags left out count as not set. The reply link calls its handler through an arrow function, so
 * the press event isn't passed along as an argument.
 */
function QuestionFooter({
  likeCount,
  isLiked = false,
  isBookmarked = false,
  viewDoctorReplyCta = "View Doctor's reply",
  onLikePress,
  onBookmarkPress,
  onReplyPress,
}: IFooterProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // The icons take their colour as a prop, so it is read from the theme here, while the text
  // between them gets the same PRIMARY[500] from its style.
  const { PRIMARY } = useTheme().DLS.COLOR;
  return (
    <View style={styles.footer}>
      <LikeControl subject="question" likes={likeCount} isLiked={isLiked} onPress={onLikePress} />
      <BookmarkControl isBookmarked={isBookmarked} onPress={onBookmarkPress} />
      <CustomPressable style={[styles.control, styles.replyLink]} onPress={() => onReplyPress()}>
        <MessageCheckSquareIcon color={PRIMARY[500]} />
        <Typography variant="tag-bold" style={styles.replyText}>
          {viewDoctorReplyCta}
        </Typography>
        <ChevronRightIcon color={PRIMARY[500]} />
      </CustomPressable>
    </View>
  );
}
