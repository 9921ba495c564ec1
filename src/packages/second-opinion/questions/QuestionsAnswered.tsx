import { uniqBy } from 'es-toolkit';
import { type Ref, useImperativeHandle } from 'react';
import { View } from 'react-native';

import { FailureView } from '../shell/FailureView';
import { QuestionRow } from './QuestionRow';
import { QuestionsLoading } from './QuestionsLoading';
import { useQuestionsAnswered } from './useQuestionsAnswered';

export interface IQuestionsAnsweredHandle {
  /** For the scroll view around the list to call near its end, as often as it likes. */
  loadMore: () => void;
}

interface IQuestionsAnsweredProps {
  doctorId: string | number;
  ref?: Ref<IQuestionsAnsweredHandle>;
}

/** What an expert has answered. It doesn't scroll itself: a list inside a scroll view always stands at its end. */
export function QuestionsAnswered({ doctorId, ref }: IQuestionsAnsweredProps) {
  const { pages, loading, hasFailed, onRefetch, onLoadMore } = useQuestionsAnswered(doctorId);
  useImperativeHandle(ref, () => ({ loadMore: onLoadMore }));
  if (loading) return <QuestionsLoading />;
  if (hasFailed) return <FailureView onRetry={onRefetch} />;
  return (
    <View>
      {uniqBy(pages.flat(), ({ id }) => String(id)).map((question) => (
        <QuestionRow key={question.id} entry={question} source="doctor-profile" />
      ))}
    </View>
  );
}
