import { StyleSheet, View } from 'react-native';

import { LoadFailure } from '@/lumo/src/components/common/LoadFailure';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { PDPWidgetMap } from '@/shared/product/productPage';
import { ProductDynamicPage, useProductDynamicPageStore } from '@/widgets/runtime';

import { MiniProductPageBottomSheetAppShell } from './MiniProductPageBottomSheetAppShell';
import { type IMiniProductPageProps, useMiniProductPageBottomSheet } from './useMiniProductPageBottomSheet';

const PAGE = { pageName: 'MiniPDPBottomSheet' } as const;

/** A short form of a product's page, for a sheet that its caller draws. Key it by the product. */
export function MiniProductPageBottomSheet(props: IMiniProductPageProps) {
  const [{ isLoading, pageData, context, tryAgain }, actions] = useMiniProductPageBottomSheet(props);
  const isPageMounted = useProductDynamicPageStore((page) => page.isProductDynamicPageMounted);
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.panel} testID="productPreview">
      {isLoading || pageData ? (
        <>
          <MiniProductPageBottomSheetAppShell isVisible={isLoading || !isPageMounted} />
          <ProductDynamicPage
            widgets={pageData?.widgets}
            widgetsData={pageData?.widgetData}
            pageWidgets={PDPWidgetMap}
            page={PAGE}
            additionalActions={actions}
            context={context}
            addPageBottomSpacing
          />
        </>
      ) : (
        tryAgain && <LoadFailure onRetry={tryAgain} />
      )}
    </View>
  );
}

const generateStyles = ({ DLS: { SIZE }, DIMENSION }: ITheme) =>
  StyleSheet.create({
    panel: { flexShrink: 1, alignSelf: 'stretch', height: DIMENSION.window.height * 0.8, marginTop: SIZE[1] },
  });
