import { record, text } from '@/core/shape';
import type { IProductPageActions, IProductPageContext } from '@/shared/product/productPage';
import { CardRow, sliderOf } from '@/shared/product/useSlider';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { ProductSwitch } from './ProductSwitch';
import { switchCard } from './shape';

const switchRow = record({ ...sliderOf(switchCard).fields, sectionData: record({ from: text }) });

export const ProductSwitchContainer = behindShape(switchRow, SwitchRow);

type Props = WidgetProps<typeof switchRow, IProductPageActions, IProductPageContext>;

function SwitchRow({ sectionData, dynamicState: { product }, actions, ...row }: Props) {
  return (
    <CardRow
      {...row}
      renderCard={(card, index) => (
        <ProductSwitch {...card} dynamicState={{ index, product, sectionName: sectionData?.from }} actions={actions} />
      )}
    />
  );
}

SwitchRow.context = ['product'];
SwitchRow.actions = ['onProductSwitchClicked', 'onComponentInView', 'onAddToCart'];
SwitchRow.nameInLog = 'PRODUCT_SWITCH';
