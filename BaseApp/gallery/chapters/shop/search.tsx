import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { imageUrl } from '@/config/origins';
import { toast } from '@/core/toast';
import { useTheme } from '@/lumo/src/theme';
import { SearchBar } from '@/screens/shop/search/SearchBar';
import { SearchProductCard } from '@/screens/shop/search/SearchProductCard';
import { TrendingSearch } from '@/screens/shop/search/TrendingSearch';

import type { IChapter } from '../../types';

/** As wide as the screen, as on a page. */
function Wide({ children }: { children: ReactNode }) {
  const { SIZE } = useTheme().DLS;
  return <View style={{ marginHorizontal: -SIZE[4], gap: SIZE[2] }}>{children}</View>;
}

function BarAndChips() {
  const [text, setText] = useState('');
  return (
    <Wide>
      <SearchBar
        searchTerm={text}
        cartItems={2}
        actions={{
          onSearchInputChange: setText,
          onBackPressed: () => toast('success', 'Back'),
          onCartIconClicked: () => toast('success', 'Cart'),
        }}
      />
      <TrendingSearch
        data={['Hair fall', 'Acne', 'Sleep', 'Sun protection']}
        actions={{ onTrendingSearchItemSelect: setText }}
      />
    </Wide>
  );
}

const SERUM = {
  sku: 'serum',
  title: 'Rosemary Hair Growth Serum',
  image: imageUrl('update'),
  rating: { rating: '4.30' },
  pricing: { actualPrice: 699, discountedPrice: 549, discountText: '21% Off' },
  ctaButtonText: 'Add to Cart',
  actions: { onAddToCart: () => toast('success', 'Add'), onProductCardClick: () => toast('success', 'Open') },
};

const Cards = () => (
  <Wide>
    <SearchProductCard {...SERUM} reviews={120} />
    <SearchProductCard {...SERUM} tag={{ label: 'Bestseller' }} isCartUpdating updatingItemId="serum" />
    <SearchProductCard {...SERUM} outOfStock />
  </Wide>
);

export const search: IChapter = {
  title: 'Product search',
  samples: [
    { title: 'SearchBar and TrendingSearch', Component: BarAndChips },
    { title: 'SearchProductCard: for sale, being added, sold out', Component: Cards },
  ],
};
