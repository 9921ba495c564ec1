import { useChatBox } from '../controller/useChatBox';
import { ChatFrame } from './ChatFrame';
import { useCompletion } from './useCompletion';

/** The patient's details for the doctor. It goes on where the customer left it. */
export function DAUpdatePatientDetails() {
  const chat = useChatBox({ source: 'updateprofile' });
  const [{ formComplete }, actions] = chat;
  const onEnd = useCompletion(formComplete, { leave: actions.onDaUpdatePatientDetailsComplete });
  return <ChatFrame chat={chat} onEnd={onEnd} onStart={actions.getInitialFormQuestionDataWithExistingFormId} />;
}
