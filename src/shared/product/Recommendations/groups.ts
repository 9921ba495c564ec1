import { list, orElse, record, type Shaped, text } from '@/core/shape';
import { recommendedProduct } from '@/shared/product/RecommendationCard';

export const recommendationGroups = list(record({ title: text, products: orElse(list(recommendedProduct), []) }));
export type RecommendationGroups = Shaped<typeof recommendationGroups>;

/** So many products make one row, and need no "View All". */
const FEW = 5;

export const holdsMany = (groups: RecommendationGroups): boolean =>
  groups.flatMap(({ products }) => products).length > FEW;

/** The first group always has a title. */
export const titled = (groups: RecommendationGroups, defaultTitle: string): RecommendationGroups =>
  groups.map((group, place) => (place === 0 ? { ...group, title: group.title || defaultTitle } : group));

/** The rows of the band. Beside "View All" there is one, however many products it holds. */
export function rowsOf(groups: RecommendationGroups, showViewAll: boolean): RecommendationGroups {
  if (!showViewAll && holdsMany(groups)) return groups;
  return [{ title: groups[0]?.title, products: groups.flatMap(({ products }) => products) }];
}
