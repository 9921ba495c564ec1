import { useRoute } from '@react-navigation/native';

import { StepProgressIndicatorWrapper } from '@/shared/home/StepProgressIndicator';
import type { IWidgetContainerProps } from '@/widgets/types';
import type { IWidgetTable } from '@/widgets/widgetTable';

import { ConcernSelector } from '../concerns';
import { DiagnosisEntrypointWrapper } from './DiagnosisEntrypointWrapper';
import { ProductListWrapper } from './ProductList';
import { readChoice } from './shopChoice';

/** A widget is handed its data alone, so this one looks the choice up. */
function ConcernSelectorWidget({ widgetData }: IWidgetContainerProps) {
  const { category, subCategory, subCategoryTwo } = readChoice(useRoute().params);
  return (
    <ConcernSelector
      widgetData={widgetData}
      currentCategory={category}
      initialSubCategories={subCategory}
      initialSecondSubCategories={subCategoryTwo}
    />
  );
}

/** What a tab shows differently above its grid, or alone. */
export const shopPageWidgets: IWidgetTable = {
  PRODUCT_GRID: () => ProductListWrapper,
  CONCERNS_SELECTOR: () => ConcernSelectorWidget,
  DIAGNOSIS_ENTRYPOINT: () => DiagnosisEntrypointWrapper,
  // Gets no steps this way and stays empty: the page draws the indicator itself, at its top.
  STEP_PROGRESS_INDICATOR: () => StepProgressIndicatorWrapper,
};
