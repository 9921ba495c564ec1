import { createContainer } from '@/shared/product/createContainer';

import { QuestionAndAnswer } from './QuestionAndAnswer';
import { qnaListing } from './shape';

export const QuestionAndAnswerContainer = createContainer(
  {
    identifier: 'QNA_LISTING',
    data: qnaListing,
    context: ['category', 'loadMoreQuestions', 'isQnaBSVisible', 'questionDraft', 'sectionName'],
    actions: QuestionAndAnswer.actions,
  },
  ({ data: { queries, askAQuestionButtonText, loadMoreButtonText, ...data }, dynamicState, actions }) => (
    <QuestionAndAnswer
      askAQuestionButtonText={askAQuestionButtonText}
      loadMoreButtonText={loadMoreButtonText}
      data={data}
      dynamicState={{ ...dynamicState, configurableQuestions: queries }}
      actions={actions}
    />
  ),
);
