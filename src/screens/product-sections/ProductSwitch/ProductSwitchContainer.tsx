import { createContainer } from '@/shared/product/createContainer';
import { CardRow, sliderOf } from '@/shared/product/useSlider';

import { ProductSwitch } from './ProductSwitch';
import { switchCard } from './shape';

export const ProductSwitchContainer = createContainer(
  {
    identifier: 'PRODUCT_SWITCH',
    data: sliderOf(switchCard),
    context: ['product'],
    actions: ['onProductSwitchClicked', 'onComponentInView', 'onAddToCart'],
  },
  ({ data, dynamicState: { product }, actions, sectionData }) => (
    <CardRow
      {...data}
      renderCard={(card, index) => (
        <ProductSwitch {...card} dynamicState={{ index, product, sectionName: sectionData.from }} actions={actions} />
      )}
    />
  ),
);
