import { recordOf } from '@/lumo/src/utils/serverData';
import CategoryPallette, { type ICategoryPalletteProps } from '@/widgets/common/CategoryPallette';

interface ICategoryPaletteWrapperProps extends Pick<ICategoryPalletteProps, 'actions'> {
  widgetData?: Omit<ICategoryPalletteProps, 'actions'> | null;
}

/** The palette for pages that send its fields in one record. */
export const CategoryPaletteWrapper = ({ widgetData, actions }: ICategoryPaletteWrapperProps) => (
  <CategoryPallette {...recordOf(widgetData)} actions={actions} />
);

/** Without them its cards could be pressed to no end. */
CategoryPaletteWrapper.actions = CategoryPallette.actions;
