/*
 * Loads one question by the id in the route and shows it with its answer in a scroll view, above a
 * fixed footer. The first hook fetches the page and reports the view; the loaded question then
 * goes to a component that adds flags and handlers. Loading, error and content are drawn from the
 * same result, and a failed load does not hide a question that is already there.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView } from 'react-native';

import { useCoreContext } from '@/core/coreContext';
import { identifier, record } from '@/core/shape';
import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';
import type { IScreenProps } from '@/navigation/routeTable';

import { useQuestionsAnalytics } from '../shell/analytics/useQuestionsAnalytics';
import { AppLayoutLocal } from '../shell/AppLayoutLocal';
import { useQuestionWithAnswerData } from '../shell/data/question';
import type { IQuestionPage, QuestionItem } from '../shell/data/questionShapes';
import { getConfig, useDynamicConfigStore } from '../shell/stores/useDynamicConfigStore';
import { Answer } from './Answer';
import { AnsweredQuestion } from './AnsweredQuestion';
import { Footer } from './Footer';
import { questionViewed } from './questionEvents';
import { QuestionWithAnswerLoading } from './QuestionWithAnswerLoading';
import { useQuestionWithAnswerQuestion } from './useQuestionWithAnswerQuestion';

/**
 * Checks the id at run time, since parameters can also come from a link.
 */
export const questionParams = record({ id: identifier });

function useQuestionWithAnswer({ route }: IScreenProps) {
  // Unusable parameters give an empty id, so the data hook is still called and the order of hooks
  // holds.
  const id = questionParams(route.params)?.id ?? '';
  const userId = useCoreContext().user.id;
  const [{ data, isLoading, error }] = useQuestionWithAnswerData({ id });
  const { trackQuestionViewed } = useQuestionsAnalytics();

  // Reads the current user without making the effect depend on it: a change of user alone does not
  // report the same page again. If questionViewed returns nothing, no event is sent.
  const report = useEffectEvent((page: IQuestionPage) => {
    const properties = questionViewed(page, userId);
    if (properties) trackQuestionViewed(properties);
  });
  // Runs when the data object changes, so nothing is reported while loading.
  useEffect(() => {
    if (data) report(data);
  }, [data]);

  return { dataQuestion: data, errorQuestion: error, isLoadingQuestion: isLoading };
}

/**
 * A component of its own because its hook needs a loaded question, and a hook cannot be called
 * conditionally. It is mounted once there is data.
 */
function QuestionWithAnswerQuestion({ question }: { question: QuestionItem }) {
  const categoryImageMap = useDynamicConfigStore(getConfig)?.categoryImages;
  const [flags, { handleLike, handleBookmark, handleShare }] = useQuestionWithAnswerQuestion(question);
  return (
    <AnsweredQuestion
      {...flags}
      question={question}
      categoryImageMap={categoryImageMap}
      onLike={handleLike}
      onBookmark={handleBookmark}
      onShare={handleShare}
    >
      <Answer question={question} />
    </AnsweredQuestion>
  );
}

function QuestionWithAnswer(props: IScreenProps) {
  const { SIZE } = useTheme().DLS;
  const { dataQuestion, errorQuestion, isLoadingQuestion } = useQuestionWithAnswer(props);
  // The footer stands outside the scroll view and so stays in place while the question scrolls.
  // Before the data arrives it gets undefined for both props and draws nothing.
  return (
    <>
      {/* The open screen may be given another question, which is read from its top. */}
      <ScrollView key={dataQuestion?.question.id}>
        {isLoadingQuestion && <QuestionWithAnswerLoading />}
        {errorQuestion && !dataQuestion && (
          <Typography variant="body-base-regular" style={{ margin: SIZE[2] }}>
            Error Loading Question
          </Typography>
        )}
        {dataQuestion && <QuestionWithAnswerQuestion question={dataQuestion.question} />}
      </ScrollView>
      <Footer ctas={dataQuestion?.footerCta} ctaBanner={dataQuestion?.ctaBanner} />
    </>
  );
}

/**
 * The layout wraps the content from outside, so title and back button are there during loading and
 * after an error too.
 */
export const QuestionWithAnswerScreen = (props: IScreenProps) => (
  <AppLayoutLocal title="Question" showBackButton>
    <QuestionWithAnswer {...props} />
  </AppLayoutLocal>
);
