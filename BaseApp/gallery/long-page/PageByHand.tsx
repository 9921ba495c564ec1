import { createContext, use } from 'react';
import { FlatList } from 'react-native';

import { useEventSwitchActionsHook } from '@/widgets/actions';

import { CARDS } from './cards';
import { Goal, Progress, Restock, Streak, Trust } from './views';

type PageState = ReturnType<typeof useEventSwitchActionsHook>;
const StateOfPage = createContext<PageState | null>(null);

/** The same page as one would write it for these cards alone, to see what the runtime costs. */
export function PageByHand() {
  return (
    <StateOfPage value={useEventSwitchActionsHook()}>
      <FlatList
        data={CARDS}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => <Card card={item} index={index} />}
        initialNumToRender={5}
        removeClippedSubviews={false}
      />
    </StateOfPage>
  );
}

function Card({ card, index }: { card: (typeof CARDS)[number]; index: number }) {
  switch (card.kind) {
    case 'RESTOCK':
      return <RestockCard card={card.props} index={index} />;
    case 'GOAL':
      return <GoalCard card={card.props} index={index} />;
    case 'STREAK':
      return <Streak {...card.props} index={index} />;
    case 'PROGRESS':
      return <Progress {...card.props} index={index} />;
    case 'TRUST':
      return <Trust {...card.props} index={index} />;
  }
}

type CardOf<Kind> = Extract<(typeof CARDS)[number], { kind: Kind }>['props'];

function RestockCard({ card, index }: { card: CardOf<'RESTOCK'>; index: number }) {
  const [{ context }, { onCtaClick }] = use(StateOfPage)!;
  return <Restock {...card} index={index} dynamicState={context} actions={{ restockClicked: onCtaClick }} />;
}

function GoalCard({ card, index }: { card: CardOf<'GOAL'>; index: number }) {
  const { tasksProgress } = use(StateOfPage)![0].context;
  return <Goal {...card} index={index} dynamicState={{ tasksProgress }} />;
}
