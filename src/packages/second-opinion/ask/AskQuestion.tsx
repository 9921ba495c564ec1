import { AppLayoutLocal } from '../shell/AppLayoutLocal';
import { Form } from './form/Form';
import { useAskQuestion } from './useAskQuestion';

function AskQuestion() {
  const { fields, customActions, actions, isSubmitting, timesAsked } = useAskQuestion();
  if (!fields) return null;
  return (
    <Form
      // Whoever was on another screen when the answer came returns here, and must not send the question again.
      key={timesAsked}
      fields={fields}
      actions={customActions}
      isSubmitting={isSubmitting}
      onSubmit={actions.onSubmit}
    />
  );
}

export const AskQuestionScreen = () => (
  <AppLayoutLocal title="Ask a question">
    <AskQuestion />
  </AppLayoutLocal>
);
