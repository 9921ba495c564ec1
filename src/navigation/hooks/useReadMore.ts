import { useNavigation } from '@react-navigation/native';

import { SCREENS } from '@/core/navigation/screenNames';

/** Opens the article that a card gives a taste of. */
export function useReadMore() {
  const { navigate } = useNavigation();
  return { onReadMore: (_cardId: unknown, url: string): void => navigate(SCREENS.WEBPAGE, { url }) };
}
