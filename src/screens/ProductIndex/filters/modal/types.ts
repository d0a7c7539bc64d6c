import type { NormalizedCategory } from '@/commerce/records/category';
import type { FiltersAvailability, ProductQuery } from '@/commerce/records/listing';

export interface FilterAndSortProps {
  activatedRoutePath?: string;
  expandShopYourStyle?: boolean;
  productIndexQuery: ProductQuery;
  productIndexDetails?: FiltersAvailability;
  selectedCategory?: NormalizedCategory;
  updateProductIndexDetails: (query: ProductQuery, apply: boolean) => Promise<FiltersAvailability>;
}
