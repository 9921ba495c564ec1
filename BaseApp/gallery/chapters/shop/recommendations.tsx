import { kebabCase } from 'es-toolkit';

import { toast } from '@/core/toast';
import { NewCartEmpty } from '@/shared/cart/CartEmpty';
import { CartRecommendationContainer, type RecommendationGroups } from '@/shared/product/Recommendations';

import { productImage } from '../../productImage';
import type { IChapter } from '../../types';

const product = (title: string, actualPrice: number, discountedPrice?: number, rating?: number) => ({
  sku: title,
  urlKey: kebabCase(title),
  title,
  image: productImage(`nutrition/${kebabCase(title)}`),
  pricing: { actualPrice, discountedPrice, isFree: discountedPrice === 0 },
  rating: { rating },
  concerns: [{ label: 'For', text: 'every day' }],
});

const GROUPS: RecommendationGroups = [
  {
    products: [
      product('Onion Hair Oil', 449, 379, 4.3),
      product('Rosemary Hair Growth Serum', 699, 549, 4.5),
      product('Wooden Comb', 199, 0),
    ],
  },
  {
    title: 'For your skin',
    products: [
      product('Vitamin C Face Wash', 299, 249, 4.3),
      product('Ceramide Face Cream', 399),
      product('Tea Tree Spot Gel', 249, 209, 4.1),
    ],
  },
];

const actions = {
  onAddToCart: () => toast('success', 'Added'),
  onProductCardClick: ({ title }: { title: string }) => toast('success', title),
};

export const recommendations: IChapter = {
  title: 'Recommendations',
  samples: [
    {
      title: 'One row and a sheet of all',
      Component: () => <CartRecommendationContainer products={GROUPS} actions={actions} showViewAll />,
    },
    {
      title: 'A row for each group, while the cart adds the first product',
      Component: () => (
        <CartRecommendationContainer
          products={GROUPS}
          actions={actions}
          isPlusIcon={false}
          isCartUpdating
          updatingItemId="Onion Hair Oil"
        />
      ),
    },
    { title: 'NewCartEmpty', Component: () => <NewCartEmpty products={GROUPS} actions={actions} /> },
  ],
};
