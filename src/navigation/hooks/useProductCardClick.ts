import { useNavigation } from '@react-navigation/native';

import { type IProductOfCard, openProductOfCard } from '@/utils/openProductOfCard';

/** Opens a product's page from its card. */
export function useProductCardClick() {
  const { navigate } = useNavigation();
  const onProductCardClick = (product: IProductOfCard, source?: string, extra?: object): void =>
    openProductOfCard(navigate, product, source, extra);
  return { onProductCardClick };
}
