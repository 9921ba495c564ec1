import { useState } from 'react';

import { toast } from '@/core/toast';
import CategoryTab from '@/lumo/src/components/common/CategoryTab';
import StarRatings from '@/lumo/src/components/common/StarRatings';
import TestimonialsCard from '@/lumo/src/components/common/TestimonialsCard';
import type { IProduct } from '@/widgets/common/ProductCard';
import ProductGrid from '@/widgets/common/ProductGrid';

import { productImage } from '../../productImage';
import { Row } from '../../Row';
import type { IChapter } from '../../types';

export const PRODUCTS: readonly IProduct[] = [
  {
    sku: 'serum',
    title: 'Rosemary Hair Growth Serum',
    image: productImage('nutrition/hair-growth-serum'),
    rating: { rating: 4.3, count: 9350 },
    tag: { label: 'Bestseller', textColor: '#7A4A00', backgroundColor: '#FFE9C2' },
    pricing: { actualPrice: 699, discountedPrice: 549, discountText: '21% OFF' },
    concerns: [{ label: 'For', text: 'Hair growth' }],
  },
  {
    sku: 'gummies',
    title: 'Melatonin Sleep Gummies with chamomile and passion flower, 30 pieces',
    image: productImage('nutrition/sleep-gummies'),
    rating: { rating: 4.7, count: 7410 },
    pricing: { actualPrice: 599, discountedPrice: 479, discountText: '20% OFF' },
    concerns: [{ label: 'For', text: 'Falling asleep after long days in front of a screen' }],
    outOfStock: true,
  },
  {
    sku: 'protein',
    title: 'Cocoa Whey Protein',
    image: productImage('nutrition/whey-protein'),
    rating: { rating: 4.5, count: 7680 },
    pricing: { actualPrice: 2499, discountedPrice: 1999, discountText: '20% OFF', showMRPDisclaimer: true },
    ctaButtonText: 'Buy Now',
  },
  { sku: 'comb', title: 'Neem Comb', pricing: { actualPrice: 199, isFree: true, placeholder: 'Gift' } },
];

/** Adding takes a second; while it runs, no other product can be added. */
function Products({ isSolidBg = false }) {
  const [updatingItemId, setUpdatingItemId] = useState('');
  return (
    <ProductGrid
      products={PRODUCTS}
      isCartUpdating={!!updatingItemId}
      updatingItemId={updatingItemId}
      dynamicState={{ productCardConfig: { isSolidBg } }}
      actions={{
        onProductCardClick: ({ name }) => toast('success', name),
        onAddToCart({ sku }) {
          setUpdatingItemId(sku);
          setTimeout(() => setUpdatingItemId(''), 1000);
        },
      }}
    />
  );
}

const Stars = () => (
  <>
    {[5, 4.3, 3.6, 0].map((rating) => (
      <StarRatings key={rating} ratings={rating} />
    ))}
  </>
);

const Tabs = () => (
  <Row>
    {['hair', 'skin', 'nutrition', 'sleep'].map((category) => (
      <CategoryTab key={category} category={category} label={category} isSelected={category === 'skin'} />
    ))}
  </Row>
);

export const products: IChapter = {
  title: 'Products',
  samples: [
    { title: 'ProductGrid with ProductCard', Component: Products },
    { title: 'With filled buttons', Component: () => <Products isSolidBg /> },
    { title: 'StarRatings', Component: Stars },
    { title: 'CategoryTab', Component: Tabs },
    { title: 'TestimonialsCard', Component: () => <TestimonialsCard image={productImage('nutrition/kit')} /> },
  ],
};
