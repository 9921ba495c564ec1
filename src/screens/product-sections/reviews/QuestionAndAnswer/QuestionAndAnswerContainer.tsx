import type { IProductPageActions, IProductPageContext } from '@/shared/product/productPage';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { QuestionAndAnswer } from './QuestionAndAnswer';
import { qnaListing } from './shape';

export const QuestionAndAnswerContainer = behindShape(qnaListing, Questions);

type Props = WidgetProps<typeof qnaListing, IProductPageActions, IProductPageContext & { sectionName: string }>;

function Questions({ queries, dynamicState, actions, ...props }: Props) {
  return (
    <QuestionAndAnswer
      askAQuestionButtonText={props.askAQuestionButtonText}
      loadMoreButtonText={props.loadMoreButtonText}
      data={props}
      dynamicState={{ ...dynamicState, configurableQuestions: queries }}
      actions={actions}
    />
  );
}

Questions.context = ['category', 'loadMoreQuestions', 'isQnaBSVisible', 'questionDraft', 'sectionName'];
Questions.actions = QuestionAndAnswer.actions;
