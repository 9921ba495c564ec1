/*
 * Draws the expert's answer to a question as a bubble with author, text, a fixed notice and
 * controls, followed by the replies. The outer component gets the handlers and the liked flag and
 * draws nothing if the question has no answer yet. The inner card holds no state: it reports
 * presses through its callbacks and takes the replies as children.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { ReplyIcon, SquareIcon } from '@/lumo/src/components/core/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { LikeControl } from '../questions/card/controls';
import { READING_TEXT } from '../questions/card/Question.styles';
import type { AnswerItem, QuestionItem } from '../shell/data/questionShapes';
import { useLikedQuestionsStore } from '../shell/stores/idMaps';
import { AuthorLine } from './AuthorLine';
import { QuestionReplies } from './QuestionReplies';
import { generateStyles } from './QuestionWithAnswer.styles';
import { useAnswer } from './useAnswer';

/**
 * Goes right after the bold 'Please note: ', whose trailing space separates the two.
 */
const NOTICE =
  "The expert's response is a suggestion. It is not a consultation. To talk to the expert click on Book Consultation below.";

export function Answer({ question }: { question: QuestionItem }) {
  const { answer } = question;
  const { handleLikeAnswer, handleLikeReply, handleDoctorClick } = useAnswer(question);
  // Hooks have to run in the same order on every render, so this stands above the early return and
  // makes do with an empty id when there is no answer. Comparing with true turns an id missing
  // from the map into not liked.
  const isLiked = useLikedQuestionsStore(({ likedQuestions }) => likedQuestions[answer?.id ?? ''] === true);
  if (!answer) return null;
  return (
    <AnswerCard answer={answer} isLiked={isLiked} onLike={handleLikeAnswer} onDoctorClick={handleDoctorClick}>
      <QuestionReplies comments={answer.comments ?? []} onLike={handleLikeReply} />
    </AnswerCard>
  );
}

interface IAnswerCardProps {
  answer: AnswerItem;
  isLiked: boolean;
  onLike: (answer: AnswerItem) => void;
  onDoctorClick: () => void;
  children?: ReactNode;
}

function AnswerCard({ answer, isLiked, onLike, onDoctorClick, children }: IAnswerCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // With 0 replies the counter is left out altogether. Otherwise icon and number are read out as
  // one element, '1 reply' or '3 replies'.
  const replies = answer.comments?.length ?? 0;
  // The fragment keeps the replies outside the bubble, as its next sibling, where the branch line
  // can run down from the bubble's lower edge. The tip takes its colour from the bubble's own
  // style, so the two stay alike when the theme changes.
  return (
    <>
      <View style={styles.answer}>
        <SquareIcon color={styles.answer.backgroundColor} style={styles.tip} />
        <AuthorLine author={answer.author} addedAt={answer.addedAt} onPhotoPress={onDoctorClick} />
        <Typography variant={READING_TEXT}>{answer.answerBody}</Typography>
        <View style={styles.notice}>
          <Typography variant="tag-regular" style={styles.noticeText}>
            <Typography variant="tag-bold" style={styles.noticeText}>
              {'Please note: '}
            </Typography>
            {NOTICE}
          </Typography>
        </View>
        <View style={styles.controls}>
          <LikeControl subject="answer" likes={answer.likes} isLiked={isLiked} onPress={() => onLike(answer)} />
          {replies > 0 && (
            <View
              accessible
              role="img"
              aria-label={`${replies} ${replies === 1 ? 'reply' : 'replies'}`}
              style={styles.control}
            >
              <ReplyIcon />
              <Typography variant="tag-regular">{replies}</Typography>
            </View>
          )}
        </View>
      </View>
      {children}
    </>
  );
}
