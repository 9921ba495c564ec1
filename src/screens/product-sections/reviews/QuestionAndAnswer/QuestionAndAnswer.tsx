/*
 * Lists the questions asked about a product, followed by a button for more and a button for asking
 * one. The section keeps no state of its own: questions, sheet visibility and the draft come in
 * through dynamicState, and changes go out through actions. Asking sets the visibility flag, which
 * mounts the question sheet; submitting or dismissing clears the flag again.
 */
import { StyleSheet, View } from 'react-native';

import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import type { IProductPageActions, IProductPageContext } from '@/shared/product/productPage';
import type { QuestionFormValues } from '@/stores/reviews';

import type { IActionParams } from '../../listingShapes';
import { loadMore } from '../../loadMore';
import ReviewAndQnaAuthor from '../ReviewAndQnaAuthor';
import { AskAQuestion } from './AskAQuestion';
import { Button } from './Button';
import type { IQuestionItem } from './shape';

/**
 * One list serves two uses: it picks the action types for the props and is attached to the
 * component below. A name added here must exist among the product page actions, or the type no
 * longer compiles.
 */
const ACTIONS = [
  'onAskAQuestion',
  'onQNADownVoteClicked',
  'onQNAUpVoteClicked',
  'onComponentInView',
  'onViewAllClick',
  'onLoadMoreClick',
  'onAskQuestionClick',
  'onQuestionAskedClick',
  'setIsQnaBSVisible',
] as const;

export interface IQuestionAndAnswerProps {
  loadMoreButtonText?: string;
  askAQuestionButtonText?: string;
  data?: { actionParams?: IActionParams; questionsCount?: number };
  dynamicState?: Partial<Pick<IProductPageContext, 'loadMoreQuestions' | 'isQnaBSVisible' | 'questionDraft'>> & {
    configurableQuestions?: readonly IQuestionItem[];
    sectionName?: string;
  };
  actions?: Partial<Pick<IProductPageActions, (typeof ACTIONS)[number]>>;
}

/**
 * The text is wrapped as it comes, so "Is it vegan" reads "Q. Is it vegan ?". Without a name the
 * author row is left out, and the date and verified state go with it.
 */
function Question({ item: { question = '', answer, name, date, isVerified } }: { item: IQuestionItem }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.item}>
      <Typography variant="body-base-bold">{`Q. ${question} ?`}</Typography>
      {!!answer && (
        <Typography variant="body-base-regular" style={styles.answer}>
          <RenderHtml>{answer}</RenderHtml>
        </Typography>
      )}
      {!!name && <ReviewAndQnaAuthor state={{ authorName: name, text: date, isVerified }} />}
    </View>
  );
}

/** What customers have asked about a product, and the way to ask something else. */
export function QuestionAndAnswer({
  loadMoreButtonText = 'Load More',
  askAQuestionButtonText = 'Ask a Question',
  data: { actionParams, questionsCount = 0 } = {},
  dynamicState = {},
  actions = {},
}: IQuestionAndAnswerProps) {
  const { BACKGROUND, PRIMARY } = useTheme().DLS.COLOR;
  const styles = useThemedStyleSheet(generateStyles);
  // The defaults let the section render with no dynamic state: no questions, and a section name
  // that load-more can still report.
  const { configurableQuestions = [], sectionName = 'QNA_LISTING', loadMoreQuestions, questionDraft } = dynamicState;

  // Opens the sheet first, then reports the press.
  function ask(): void {
    actions.setIsQnaBSVisible?.(true);
    actions.onAskQuestionClick?.();
  }

  const closeBottomSheet = () => actions.setIsQnaBSVisible?.(false);

  // The sheet is closed before the question is sent, so it does not wait for an answer. The last
  // call receives the question's text alone, without name or email.
  function onSubmitQuestion(values: QuestionFormValues): void {
    closeBottomSheet();
    actions.onAskAQuestion?.(values);
    actions.onQuestionAskedClick?.(values.question);
  }

  // The load-more button depends on questionsCount, not on the number of questions listed: a count
  // of 12 shows it, 0 or a missing count hides it. The sheet is mounted only while its flag is
  // set, so each opening creates a fresh form that starts from the current draft.
  return (
    <View style={styles.section}>
      {configurableQuestions.map((item, position) => (
        <Question key={`QNA-${position}`} item={item} />
      ))}
      {questionsCount > 0 && (
        <Button
          label={loadMoreButtonText}
          backgroundColor={BACKGROUND[200]}
          textColor={PRIMARY[500]}
          chevronColor={PRIMARY[500]}
          showChevron
          onClick={() => loadMore({ sectionName, actionParams, ...loadMoreQuestions }, actions)}
        />
      )}
      <Button label={askAQuestionButtonText} backgroundColor={PRIMARY[500]} onClick={ask} />
      {dynamicState.isQnaBSVisible && (
        <AskAQuestion
          dynamicState={{ isAskAQuestionModalVisible: true, isSubmitting: false, questionDraft }}
          actions={{ closeBottomSheet, onSubmitQuestion }}
        />
      )}
    </View>
  );
}

QuestionAndAnswer.actions = ACTIONS;
QuestionAndAnswer.context = [
  'configurableQuestions',
  'index',
  'sectionName',
  'loadMoreQuestions',
  'isQnaBSVisible',
  'questionDraft',
];

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    section: { width: '100%', padding: SIZE[2], backgroundColor: COLOR.BACKGROUND[200] },
    item: { gap: SIZE[1], marginBottom: SIZE[2.5] },
    answer: { color: COLOR.TEXT.SECONDARY_TEXT },
  });
