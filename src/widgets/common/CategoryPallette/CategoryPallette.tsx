import { type StyleProp, View, type ViewStyle } from 'react-native';

import ResponsiveGrid from '@/lumo/src/components/common/ResponsiveGrid';
import { useTheme } from '@/lumo/src/theme';
import { recordsOf, textOf } from '@/lumo/src/utils/serverData';

import { CategoryCard, type ICategory, type IGenericCta } from './CategoryCard';
import { type IWidgetHeaderProps, WidgetHeader } from './WidgetHeader';

export type { ICategory } from './CategoryCard';

export interface ICategoryPalletteProps extends IWidgetHeaderProps {
  data?: readonly (ICategory | null)[] | null;
  actions?: {
    onGenericAction?: (cta: IGenericCta) => void;
    onHomeCategoryCardClick?: (categoryName: string) => void;
  };
  config?: { containerStyle?: StyleProp<ViewStyle>; animate?: boolean } | null;
}

const GRID = {
  column: { 320: 3, 360: 3, 492: 3, 576: 3, 768: 3, 1024: 3 },
  gap: { 320: 8, 360: 8, 492: 8, 576: 16, 768: 16, 1024: 16 },
};

/** Categories to choose from, three in a row. */
export function CategoryPallette({ data, actions, header, config }: ICategoryPalletteProps) {
  const { SIZE } = useTheme().DLS;
  return (
    <View style={[{ marginTop: SIZE[3] }, config?.containerStyle]}>
      <ResponsiveGrid.ResponsiveGridContainer>
        <WidgetHeader header={header} />
      </ResponsiveGrid.ResponsiveGridContainer>
      <ResponsiveGrid.ResponsiveGridContainer>
        <ResponsiveGrid
          gridConfig={GRID}
          animate={config?.animate}
          data={recordsOf(data).filter(({ categoryName, image }) => textOf(categoryName) || textOf(image?.src))}
          keyExtractor={({ categoryName }, index) => textOf(categoryName) || String(index)}
          renderItem={({ item }) => (
            <CategoryCard
              category={item}
              actions={{
                onClick: actions?.onGenericAction,
                onHomeCategoryCardClick: actions?.onHomeCategoryCardClick,
              }}
            />
          )}
        />
      </ResponsiveGrid.ResponsiveGridContainer>
    </View>
  );
}

CategoryPallette.actions = ['onGenericAction', 'onHomeCategoryCardClick'];
