/*
 * Builds the part of a shop tab that scrolls above its product grid. From top to bottom it places
 * the step progress, the tab's own widgets, the way into the diagnosis and the heading of the
 * grid. The page's list of widgets decides what appears, and `widgetsData` supplies the contents.
 * The step progress and the diagnosis have fixed places here, wherever they stand in that list.
 */
import { View } from 'react-native';

import { address, amount, anyRecord, color, flag, list, oneOf, record, text } from '@/core/shape';
import { useTheme } from '@/lumo/src/theme';
import { StepProgressIndicatorWrapper } from '@/shared/home/StepProgressIndicator';
import WidgetLayout from '@/widgets/frames/WidgetLayout';
import { DynamicColumn, type IDynamicPageProps, WidgetErrorBoundary } from '@/widgets/runtime';

import { DiagnosisEntrypointWrapper } from './DiagnosisEntrypointWrapper';
import type { IProductGrid } from './productGrid';
import type { ITabPage } from './shopPage';
import { shopPageWidgets } from './shopPageWidgets';

/**
 * One stage of the progress bar, with its state limited to the three listed words.
 */
const step = record({
  id: text,
  label: text,
  status: oneOf(['inactive', 'active', 'completed']),
  checkedIcon: address,
  lottieIcon: address,
});

/**
 * Reads the server's data for the progress bar, whose fields lie one level down in `props`. What
 * is read there is spread over the component, so a `from` in the data takes the place of "Shop".
 */
export const stepProgress = record({
  props: record({
    from: text,
    steps: list(step),
    cta: record({ label: text, action: text, actionData: anyRecord }),
    config: record({
      autoHide: flag,
      visibilityTime: amount,
      fadeAnimationDuration: amount,
      showCta: flag,
      backgroundColor: color,
      activeStepTextColor: color,
      inactiveStepTextColor: color,
      completedStepTextColor: color,
    }),
  }),
});

export interface IAdditionalHeaderWidgetsProps {
  /**
   * `widgets` gives the order and `widgetsData` the contents, looked up by the widget's type.
   */
  pageData: ITabPage;
  /** Handed to the tab's widgets as their page. */
  commonShopData?: IDynamicPageProps['page'] & { initialCategory: string };
  /** That page has the concern selector in the place of widgets. */
  isAllProductsTab?: boolean;
  /**
   * Drawn last, right above the products, whatever else the tab shows.
   */
  gridHeader: IProductGrid['header'];
}

/** All that scrolls above a tab's grid. */
export function AdditionalHeaderWidgets({
  pageData: { widgets, widgetsData },
  commonShopData,
  isAllProductsTab,
  gridHeader,
}: IAdditionalHeaderWidgetsProps) {
  const { SIZE } = useTheme().DLS;
  // Asks the list of widgets, not the data: data for a type that the list doesn't name draws
  // nothing.
  const has = (wanted: string) => widgets.some(({ type }) => type === wanted);
  const { STEP_PROGRESS_INDICATOR: progress, DIAGNOSIS_ENTRYPOINT: diagnosis } = widgetsData;
  // The last one stands for the grid.
  const ownWidgets = isAllProductsTab ? [] : widgets.slice(0, -1);
  // With three widgets listed, the column gets the first two. With one or none it is left out
  // together with its margin, and so it is on the tab of all products, where the progress and the
  // diagnosis still appear if listed. Those two each have an error boundary, so that a failure
  // while one renders doesn't take the rest of the header down.
  return (
    <View>
      {has('STEP_PROGRESS_INDICATOR') && (
        <WidgetErrorBoundary widgetIdentifier="STEP_PROGRESS_INDICATOR" drawnFrom={[progress]}>
          <StepProgressIndicatorWrapper from="Shop" {...stepProgress(progress)?.props} />
        </WidgetErrorBoundary>
      )}
      {ownWidgets.length > 0 && (
        <View style={{ marginBottom: SIZE[2.5] }}>
          <DynamicColumn
            widgets={ownWidgets}
            widgetsData={widgetsData}
            pageWidgets={shopPageWidgets}
            page={commonShopData}
          />
        </View>
      )}
      {has('DIAGNOSIS_ENTRYPOINT') && (
        <WidgetErrorBoundary widgetIdentifier="DIAGNOSIS_ENTRYPOINT" drawnFrom={[diagnosis]}>
          <DiagnosisEntrypointWrapper widgetData={diagnosis ?? undefined} />
        </WidgetErrorBoundary>
      )}
      <View style={{ marginTop: SIZE[2] }}>
        <WidgetLayout.Header {...gridHeader} />
      </View>
    </View>
  );
}
