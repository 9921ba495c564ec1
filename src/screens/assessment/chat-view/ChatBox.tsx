import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { useTheme } from '@/lumo/src/theme';

import { ChatInstance } from './ChatInstance';
import type { IChatBoxActions, IChatBoxState, IStepReport } from './types';

/** A form as a chat: the doctor's messages, the current step's control, and the answers. */
export function ChatBox({ state, actions }: { state: IChatBoxState; actions: IChatBoxActions }) {
  const { chatData = [] } = state;
  const { SIZE } = useTheme().DLS;
  const [report, setReport] = useState<IStepReport>({ messagesRendered: false, questionAnswered: false });

  const wantsText = report.messagesRendered && !report.questionAnswered && chatData.at(-1)?.input === 'text';
  const tell = useEffectEvent(() => actions.setShowInputBox?.(wantsText));
  useEffect(() => tell(), [wantsText]);

  return (
    <View style={{ margin: SIZE[2] }}>
      {chatData.map((instance, index) => (
        <ChatInstance
          key={`${index}-${instance.question}-${instance.option}`}
          state={{ ...state, instance, index }}
          // An older step of a resumed chat may finish its messages later; the text box is none of its business.
          actions={{ ...actions, updateCurrentQuestionState: index === chatData.length - 1 ? setReport : undefined }}
        />
      ))}
    </View>
  );
}
