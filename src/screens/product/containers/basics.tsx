/*
 * Ties four product page views to their identifiers through createContainer. Each call names the
 * shape of the entry's data, and where the view needs them the context and actions it uses; the
 * render function then fits the data to the view's props.
 */
import { list, orElse, record, text } from '@/core/shape';
import { FAQAccordioun } from '@/shared/account/FAQAccordioun';
import { createContainer } from '@/shared/product/createContainer';
import { ProductSummary } from '@/shared/product/ProductSummary';

import { alertMessage, AlertMessageBox } from '../content/AlertMessageBox';
import { productVariations, Variants } from '../content/Variants';

export const AlertMessageBoxContainer = createContainer(
  { identifier: 'ALERT_MESSAGE_BOX', data: alertMessage },
  ({ data }) => <AlertMessageBox data={data} />,
);

/**
 * The list sits one level down in the entry's data, hence data.data.
 */
export const ProductSummaryContainer = createContainer(
  { identifier: 'PRODUCT_SUMMARY', data: record({ data: list(text) }) },
  ({ data }) => <ProductSummary data={data.data} />,
);

export const VariantsContainer = createContainer(
  { identifier: 'VARIANTS', data: record({ productVariations }), actions: ['onVariantClick', 'onComponentInView'] },
  ({ data, actions }) => <Variants {...data} actions={actions} />,
);

/**
 * The entry brings just the title, with an empty string in place of a missing one.
 */
export const FAQAccordionContainer = createContainer(
  {
    identifier: 'FAQ_ACCORDION',
    data: record({ title: orElse(text, '') }),
    context: ['category', 'faqs', 'loadMoreFaqs', 'index', 'sectionName'],
    actions: ['onFaqLoadMore', 'onComponentInView'],
  },
  ({ data, dynamicState, actions }) => <FAQAccordioun {...data} dynamicState={dynamicState} actions={actions} />,
);
