import { View } from 'react-native';

import { useTheme } from '@/lumo/src/theme';
import { recordsOf } from '@/lumo/src/utils/serverData';

import { CategoryCard, type ICategoryCardProps } from './CategoryCard';

export interface ICategoryCardsGridProps extends Pick<ICategoryCardProps, 'actions'> {
  categoryList?: readonly (Omit<ICategoryCardProps, 'actions'> | null)[] | null;
}

/** Categories to shop in, three in a row on a phone. */
export function CategoryCardsGrid({ categoryList, actions }: ICategoryCardsGridProps) {
  const { SIZE } = useTheme().DLS;
  const categories = recordsOf(categoryList);
  if (!categories.length) return null;
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: SIZE[1], marginHorizontal: SIZE[2] }}>
      {categories.map(({ category, image }, index) => (
        <CategoryCard key={category ?? index} category={category} image={image} actions={actions} />
      ))}
    </View>
  );
}
