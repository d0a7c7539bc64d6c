/*
 * Answers product, listing, search and category requests from the fixtures. Listing and search
 * share one path: the query is filtered and sorted in full, counted, and only then cut to a page.
 * Lookups by id reject with a `MissingError` when nothing matches, while a search without matches
 * gives an empty result.
 */
import { pickBy } from 'es-toolkit/object/pickBy';
import { MissingError } from '@/commerce/client/errors';
import type { Base } from '@/commerce/mock/Base';
import {
  BrandNames,
  Categories,
  findProduct,
  type MockCategory,
  ProductRefinements,
  ProductSortingOptions,
  Products,
} from '@/commerce/mock/fixtures/catalogue';
import { listProducts } from '@/commerce/mock/listProducts';
import { pageOf } from '@/commerce/mock/pageOf';
import type {
  ProductIndex,
  ProductQuery,
  QueryRefinements,
  SearchSuggestion,
  SelectedRefinements,
} from '@/commerce/records/listing';
import type { NormalizedProduct } from '@/commerce/records/product';

const RECOMMENDATION_COUNT = 2;

/**
 * Searches depth first and does not look below a category that already matches. No match gives an
 * empty list.
 */
const categoriesWithId = ({ categories }: MockCategory, id: string): MockCategory[] =>
  categories.flatMap((child) => (child.id === id ? [child] : categoriesWithId(child, id)));

export function ProductCatalogMixin(Parent: typeof Base) {
  return class extends Parent {
    async fetchProduct(id: string): Promise<NormalizedProduct> {
      const product = findProduct(id);
      if (!product) throw new MissingError(`No product with ID '${id} found`);
      return product;
    }

    async fetchProductIndex(query: ProductQuery<QueryRefinements>): Promise<ProductIndex> {
      const { page = 1, keyword, refinements, sortBy } = query;
      // A missing limit becomes 0, which stands for no limit: the whole list is one page and there
      // is no next one.
      const limit = Number(query.limit ?? 0);
      const products = listProducts(query);
      // `total` counts all matches, not those on the page. With 24 matches and a limit of 10, page
      // 2 has a next page since 20 < 24, and page 3 has none. Only refinements given as arrays are
      // reported as selected.
      return {
        products: pageOf(products, page, limit),
        total: products.length,
        page,
        hasNextPage: limit > 0 && page * limit < products.length,
        hasPrevPage: page > 1,
        keyword,
        sortingOptions: ProductSortingOptions,
        selectedSortingOption: sortBy,
        refinements: ProductRefinements,
        selectedRefinements: refinements && (pickBy(refinements, Array.isArray) as SelectedRefinements),
      };
    }

    search(keyword: string, query?: ProductQuery<QueryRefinements>): Promise<ProductIndex> {
      // The keyword is spread last, so it overrides one inside `query`.
      return this.fetchProductIndex({ ...query, keyword });
    }

    async searchSuggestion(query: string): Promise<SearchSuggestion> {
      // Ignores case, unlike the keyword filter of a listing. It needs only a title, so it serves
      // brands, categories and products alike. Of the categories, just the top level is looked at.
      const matches = ({ title }: { title: string }) => title.toLowerCase().includes(query.toLowerCase());
      return {
        query,
        brandSuggestions: { brands: BrandNames.map((title) => ({ title })).filter(matches) },
        categorySuggestions: {
          categories: Categories.categories
            .filter(matches)
            .map(({ id, title }) => ({ categoryId: id, title })),
        },
        productSuggestions: {
          products: Products.filter(matches).map(({ id, title }) => ({ productId: id, title })),
        },
      };
    }

    async fetchCategory(id?: string): Promise<MockCategory> {
      // `at(-1)` gives undefined for an empty list, which leads to the error below. Should an id
      // occur more than once, the last one found wins.
      const category = !id || id === Categories.id ? Categories : categoriesWithId(Categories, id).at(-1);
      if (!category) throw new MissingError(`Could not find category ${id}`);
      return category;
    }

    async fetchProductRecommendations(id: string): Promise<NormalizedProduct[]> {
      const others = Products.filter((product) => product.id !== id);
      // Leaves room for the whole slice. With 10 other products, a draw of 0.999 gives
      // floor(7.992) = 7, so positions 7 and 8 are returned.
      const start = Math.floor(Math.random() * (others.length - RECOMMENDATION_COUNT));
      return others.slice(start, start + RECOMMENDATION_COUNT);
    }
  };
}
