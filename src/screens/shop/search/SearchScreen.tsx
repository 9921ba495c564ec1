import { View } from 'react-native';

import { BRAND_CONFIG } from '@/config/brand';
import { record, text } from '@/core/shape';
import { useTheme } from '@/lumo/src/theme';
import { useGoBack } from '@/navigation/hooks';
import type { IScreenProps } from '@/navigation/routeTable';
import { useCartProgress } from '@/widgets/common/ProductGrid';

import { SearchBox } from './SearchBox';

export const searchParams = record({ from: text, source: text });

/** Finds products by a few letters or a trending term. A brand without an index has no search. */
export function SearchScreen({ route }: IScreenProps) {
  const { BACKGROUND } = useTheme().DLS.COLOR;
  const cart = useCartProgress();
  const goBack = useGoBack();
  if (!BRAND_CONFIG.ALGOLIA_SEARCH_INDEX) return null;
  return (
    <View style={{ flex: 1, backgroundColor: BACKGROUND[500] }}>
      <SearchBox {...cart} {...searchParams(route.params)} goBack={() => goBack()} />
    </View>
  );
}
