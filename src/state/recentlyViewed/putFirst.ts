const MAX_PRODUCTS = 5;

/** The latest products, newest first and each once. */
export const putFirst = <Product extends { id: string }>(product: Product, list: Product[]): Product[] =>
  [product, ...list.filter(({ id }) => id !== product.id)].slice(0, MAX_PRODUCTS);
