import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { AskedAt } from '@/core/answers';
import { anything, flag, orElse, record, type Shaped, text } from '@/core/shape';
import { ErrorComponent } from '@/lumo/src/components/common/ErrorComponent';
import type { IScreenProps } from '@/navigation/routeTable';
import { useFetchAddressAndStates } from '@/stores/checkout';
import { addToProductQueue } from '@/stores/recent-products';
import { analytics } from '@/utils/analytics';
import { productKeyOf } from '@/utils/product';

import { useChosenSlot } from '../appointment/useChosenSlot';
import { LoadedProduct } from './LoadedProduct';
import { ProductAppShell } from './ProductAppShell';
import { useProduct } from './useProduct';

export const productPageParams = record({
  urlKey: orElse(text, ''),
  source: orElse(text, ''),
  /** A consultation that the customer chose before they logged in: at a time, or at once. */
  selectedId: record({ date: text, time: text }),
  IASelected: flag,
  /** Set by the screen, for its header and for the sheet that buys in one click. */
  product: anything,
});
type ProductPageParams = Shaped<typeof productPageParams>;

const NO_PARAMS: ProductPageParams = { urlKey: '', source: '' };

/** One screen shows one product after the other; nothing of the last one is left for the next. */
export function Product({ route }: IScreenProps) {
  const params = productPageParams(route.params) ?? NO_PARAMS;
  const urlKey = productKeyOf(params.urlKey);
  return <OneProduct key={urlKey} urlKey={urlKey} params={params} />;
}

interface IOneProductProps {
  urlKey: string;
  params: ProductPageParams;
}

function OneProduct({ urlKey, params }: IOneProductProps) {
  const [state, actions] = useProduct(urlKey, params.source);
  const { product } = state.context;
  // Buying in one click needs to know whether the customer has an address.
  useFetchAddressAndStates({ fetchAddress: true });

  // Also on the way back to it: another product may have opened above.
  useFocusEffect(
    useCallback(() => {
      if (product) analytics.push({ product_pdp: product });
    }, [product]),
  );

  useChosenSlot({
    isSlotChosen: Boolean((params.selectedId?.date && params.selectedId.time) || params.IASelected),
    isLoggedIn: state.isLoggedIn,
    appointmentDetails: state.appointmentDetails,
    getFutureappointmentDetails: actions.getFutureappointmentDetails,
  });

  useEffect(() => {
    void addToProductQueue(urlKey);
  }, [urlKey]);

  if (state.isLoading) return <ProductAppShell />;
  if (!product) {
    const errorState = { title: state.failureText, subText: '' };
    return <ErrorComponent showBackButton={false} errorState={errorState} onRetry={actions.tryAgain} />;
  }
  return (
    <AskedAt value={state.askedAt}>
      <LoadedProduct urlKey={urlKey} product={product} state={state} actions={actions} />
    </AskedAt>
  );
}
