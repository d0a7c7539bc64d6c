/*
 * Holds fixed filter and sort data for the pill samples, shaped as lists of values with a title
 * and a count.
 */
import { COLOR_REFINEMENT_ID } from '@/foundation/constants/refinements';

const colors = {
  Black: 40,
  White: 6,
  Multi: 17,
  Orange: 3,
  Blue: 100,
  Green: 150,
  Red: 20,
  Pink: 25,
  Yellow: 488,
};
const sizes = { xs: 1, s: 2, m: 13, l: 40, xl: 10, xxl: 154 };

/**
 * The size entry m: 13 becomes { value: 'm', title: 'M', count: 13 }. Because of as const this is
 * a tuple, so a reader can destructure it by position.
 */
export const mockFilters = [
  {
    id: COLOR_REFINEMENT_ID,
    title: 'Color',
    values: Object.entries(colors).map(([value, count]) => ({ value, title: value, count })),
  },
  {
    id: 'c_websize',
    title: 'Size',
    values: Object.entries(sizes).map(([value, count]) => ({ value, title: value.toUpperCase(), count })),
  },
] as const;

export const mockSortOptions = [
  { id: 'default', title: 'Default' },
  { id: 'newest', title: 'New Arrivals' },
  { id: 'bestSellers', title: 'Best Sellers' },
  { id: 'topRated', title: 'Top Rated' },
  { id: 'priceLowHigh', title: 'Price: Low to High' },
  { id: 'priceHighLow', title: 'Price: High to Low' },
];
