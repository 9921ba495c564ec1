import { Keyboard, View } from 'react-native';

import { pathTo } from '@/core/navigation/pathTo';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { ChevronRightIcon } from '@/lumo/src/components/core/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import type { QuestionItem } from '../../shell/data/questionShapes';
import { SO_ROUTES } from '../../shell/routeNames';
import type { IActions } from '../../shell/useActions';
import { useHits } from '../search/useHits';
import type { Search } from '../search/useSearch';
import { generateStyles } from './Form.styles';

export interface IFormActions extends Pick<IActions, 'genericActionHandler'> {
  /** Without it nothing is offered. */
  search?: Search;
  trackAutoSuggestionsClicked: (question: Pick<QuestionItem, 'id' | 'title'>) => void;
}

/** Fewer letters fit nearly every question. */
const SHORTEST_QUERY = 3;
/** More would push the next field out of sight. */
const MOST_OFFERED = 3;

/** What others have asked in words like the customer's. */
export function SimilarQuestions({ typed, actions }: { typed: string; actions: IFormActions }) {
  const styles = useThemedStyleSheet(generateStyles);
  const query = typed.trim();
  const { hits } = useHits(query.length >= SHORTEST_QUERY ? actions.search : undefined, query);
  if (hits.length === 0) return null;

  function open({ id, title }: QuestionItem): void {
    Keyboard.dismiss();
    actions.trackAutoSuggestionsClicked({ id, title });
    actions.genericActionHandler({ actionName: 'APP_NAV', params: pathTo(SO_ROUTES.QUESTIONS, { id }) });
  }

  return (
    <View style={styles.similar}>
      <Typography variant="tag-bold">Similar questions</Typography>
      {hits.slice(0, MOST_OFFERED).map((question) => (
        <CustomPressable key={question.id} style={styles.suggestion} onPress={() => open(question)}>
          <Typography variant="body-base-regular" numberOfLines={2} style={styles.suggestionTitle}>
            {question.title}
          </Typography>
          <ChevronRightIcon color={styles.suggestionTitle.color} />
        </CustomPressable>
      ))}
    </View>
  );
}
