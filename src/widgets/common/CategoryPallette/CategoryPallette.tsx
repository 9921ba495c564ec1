import type { ComponentProps } from 'react';
import { View } from 'react-native';

import ResponsiveGrid from '@/lumo/src/components/common/ResponsiveGrid';
import { useTheme } from '@/lumo/src/theme';

import { behindShape, type WidgetProps } from '../../runtime/behindShape';
import { CategoryCard, type IGenericCta } from './CategoryCard';
import { categoryPallette } from './shape';
import { WidgetHeader } from './WidgetHeader';

interface IActions {
  onGenericAction: (cta: IGenericCta) => void;
  onHomeCategoryCardClick: (categoryName: string) => void;
}

const GRID = {
  column: { 320: 3, 360: 3, 492: 3, 576: 3, 768: 3, 1024: 3 },
  gap: { 320: 8, 360: 8, 492: 8, 576: 16, 768: 16, 1024: 16 },
};

/** Categories to choose from, three in a row. */
export const CategoryPallette = behindShape(categoryPallette, CategoryPalletteView);

export type ICategoryPalletteProps = ComponentProps<typeof CategoryPallette>;

function CategoryPalletteView({ data, actions, header, config }: WidgetProps<typeof categoryPallette, IActions>) {
  const { SIZE } = useTheme().DLS;
  return (
    <View style={[{ marginTop: SIZE[3] }, config?.containerStyle]}>
      <ResponsiveGrid.ResponsiveGridContainer>
        {header && <WidgetHeader {...header} />}
      </ResponsiveGrid.ResponsiveGridContainer>
      <ResponsiveGrid.ResponsiveGridContainer>
        <ResponsiveGrid
          gridConfig={GRID}
          animate={config?.animate}
          data={data}
          keyExtractor={({ categoryName }, index) => categoryName || String(index)}
          renderItem={({ item }) => (
            <CategoryCard
              category={item}
              actions={{
                onClick: actions.onGenericAction,
                onHomeCategoryCardClick: actions.onHomeCategoryCardClick,
              }}
            />
          )}
        />
      </ResponsiveGrid.ResponsiveGridContainer>
    </View>
  );
}

CategoryPalletteView.actions = ['onGenericAction', 'onHomeCategoryCardClick'];
