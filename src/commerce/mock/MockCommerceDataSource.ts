import pickBy from 'lodash/pickBy';
import type { ProductIndex, ProductQuery, QueryRefinements } from '@/commerce/records/listing';
import type { NormalizedProduct } from '@/commerce/records/product';
import {
  Categories,
  findProduct,
  type MockCategory,
  ProductRefinements,
  ProductSortingOptions,
} from './fixtures/catalogue';
import { listProducts } from './listProducts';
import { pageOf } from './pageOf';

const categoriesWithId = ({ categories }: MockCategory, id: string): MockCategory[] =>
  categories.flatMap((child) => (child.id === id ? [child] : categoriesWithId(child, id)));

/** Answers from fixtures, so that the app can show products with no backend. */
export class MockCommerceDataSource {
  async fetchProduct(id: string): Promise<NormalizedProduct> {
    const product = findProduct(id);
    if (!product) throw new Error(`No product with ID '${id} found`);
    return product;
  }

  async fetchProductIndex(query: ProductQuery<QueryRefinements>): Promise<ProductIndex> {
    const { page = 1, keyword, refinements, sortBy } = query;
    const limit = Number(query.limit ?? 0);
    const products = listProducts(query);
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
      selectedRefinements: refinements && pickBy(refinements, Array.isArray),
    };
  }

  async fetchCategory(id?: string): Promise<MockCategory> {
    const category = !id || id === Categories.id ? Categories : categoriesWithId(Categories, id).at(-1);
    if (!category) throw new Error(`Could not find category ${id}`);
    return category;
  }
}
