import BlogCard from '@/lumo/src/components/common/BlogCard';
import { CardCarousel } from '@/lumo/src/components/common/CardCarousel';
import { ImageCarousel } from '@/lumo/src/components/common/ImageCarousel';
import Slider from '@/lumo/src/components/common/Slider';
import { CategoryCard } from '@/widgets/common/CategoryCardsGrid';
import ProductCard from '@/widgets/common/ProductCard';
import ProductGrid from '@/widgets/common/ProductGrid';
import ProgressTrackerCard from '@/widgets/common/ProgressTrackerCard';
import { getMappedWidget } from '@/widgets/widgetTable';

import { installCatalogue, joinTables } from './catalogue';

test('the features fit together', () => {
  expect(installCatalogue).not.toThrow();
});

test('a name that two features offer is refused', () => {
  expect(joinTables([{ A: 1 }, { B: 2 }])).toEqual({ A: 1, B: 2 });
  expect(() => joinTables([{ A: 1 }, { A: 2 }])).toThrow('Two features offer "A".');
});

interface IDeclaring {
  actions?: readonly string[];
  context?: readonly string[];
}

// Lists don't run the code of all their cards to learn what these take of the page. They name it themselves.
test.each<[string, readonly IDeclaring[]]>([
  ['GRID', [ProductGrid, ProductCard, CategoryCard]],
  ['SLIDER', [Slider, BlogCard, ProgressTrackerCard]],
  ['CAROUSEL', [CardCarousel]],
  ['CAROUSEL_IMAGES', [ImageCarousel]],
])('%s takes of the page whatever its cards want', (type, cards) => {
  installCatalogue();
  const list = getMappedWidget({ type });
  expect(list?.actions).toEqual(expect.arrayContaining(cards.flatMap(({ actions = [] }) => actions)));
  expect(list?.context ?? []).toEqual(expect.arrayContaining(cards.flatMap(({ context = [] }) => context)));
});
