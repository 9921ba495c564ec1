import { WaitingPage } from '@/lumo/src/components/common/WaitingPage';
import { WidgetErrorBoundary } from '@/widgets/runtime';

import { ConcernSelector, type IConcernSelectorProps } from '../concerns';
import { ErrorScreen, TRY_AGAIN } from '../ErrorScreen';
import { AdditionalHeaderWidgets, type IAdditionalHeaderWidgetsProps } from './AdditionalHeaderWidgets';
import { Listing } from './Listing';
import { productGrid, useCardActions, useRecommendationsReport } from './productGrid';
import { ProductsListingAppShell } from './skeletons';

type ITabContent = Omit<IAdditionalHeaderWidgetsProps, 'gridHeader'>;

interface IShopScreenProps extends ITabContent, Omit<IConcernSelectorProps, 'widgetData'> {
  isProductsLoading?: boolean;
  /** Those that are held are of the choice. */
  hasProducts: boolean;
  /** The latest request for them. */
  hasFailed?: boolean;
  onRetry: () => void;
}

const NO_GRID = {};

function Products(content: ITabContent) {
  const grid = productGrid(content.pageData.widgetsData.TAB_PRODUCT_GRID ?? NO_GRID)!;
  const actions = useCardActions(grid.page);
  useRecommendationsReport(grid, actions);
  if (grid.data.length === 0) return <ErrorScreen title="No products found" subText="Try another concern or filter." />;
  return (
    <WidgetErrorBoundary widgetIdentifier="TAB_PRODUCT_GRID" drawnFrom={[grid]}>
      <Listing
        grid={grid}
        actions={actions}
        header={<AdditionalHeaderWidgets {...content} gridHeader={grid.header} />}
      />
    </WidgetErrorBoundary>
  );
}

/** The page of one tab of the shop. Its selector stays usable whatever becomes of the products. */
export function ShopScreen({
  pageData,
  commonShopData,
  isAllProductsTab = false,
  isProductsLoading = false,
  hasProducts,
  hasFailed,
  onRetry,
  ...choice
}: IShopScreenProps) {
  const selector = pageData.widgetsData.CONCERNS_SELECTOR;

  function drawProducts() {
    if (!hasProducts && hasFailed) return <ErrorScreen buttonText={TRY_AGAIN} handleOnCtaClick={onRetry} />;
    if (!hasProducts) return <ProductsListingAppShell />;
    return (
      <WaitingPage isWaiting={isProductsLoading} skeleton={<ProductsListingAppShell />}>
        <Products pageData={pageData} commonShopData={commonShopData} isAllProductsTab={isAllProductsTab} />
      </WaitingPage>
    );
  }

  return (
    <>
      {isAllProductsTab && (
        <WidgetErrorBoundary widgetIdentifier="CONCERNS_SELECTOR" drawnFrom={[selector]}>
          <ConcernSelector widgetData={selector} {...choice} />
        </WidgetErrorBoundary>
      )}
      {drawProducts()}
    </>
  );
}
