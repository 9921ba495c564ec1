import { View } from 'react-native';

import { useTheme } from '@/lumo/src/theme';
import {
  ActionCards,
  cardKey,
  type IActionCardsActions,
  type IActionCardsFlags,
} from '@/shared/appointments/ActionCards';
import type { ActionCardData } from '@/stores/appointments';

interface IActionCardsListProps {
  state: IActionCardsFlags & { actionCards?: readonly ActionCardData[] };
  actions?: Partial<IActionCardsActions>;
}

export function ActionCardsList({ state: { actionCards = [], ...flags }, actions }: IActionCardsListProps) {
  const { SIZE } = useTheme().DLS;
  if (actionCards.length === 0) return null;
  return (
    <View style={{ gap: SIZE[2] }}>
      {actionCards.map((card, position) => (
        // Cards without an appointment have nothing else to tell them apart.
        <ActionCards key={`${cardKey(card)}/${position}`} state={{ ...card, ...flags }} actions={actions} />
      ))}
    </View>
  );
}
