/*
 * Checks the built catalogue as a whole, along with the stock kept on top of it. The first three
 * tests read the shared range through its lookups and listings, so they catch clashes between
 * ranges that are built apart. The last one changes stock, which each createStock call keeps for
 * itself, so the shared products stay as they were.
 */
import { allProducts, findProduct, findVariant, productsIn, variantsOf } from './catalogue';
import { categories, findCategory } from './categories';
import { createStock } from './createStock';
import { sampleCategories, sampleStores, samples } from './samples';

it('holds every sample under its name', () => {
  for (const { id, name, variantId } of Object.values(samples)) {
    const product = findProduct(id);
    expect(product?.name).toBe(name);
    expect(product && variantsOf(product)).toContain(findVariant(variantId)?.variant);
  }
});

it('gives no id to two things, and no name to two listed products', () => {
  const products = [...productsIn('root'), ...productsIn('archive')];
  // Counts the surplus entries: ['a', 'a', 'b'] gives 3 - 2 = 1, and 0 means that no value
  // repeats.
  const repeated = (values: string[]) => values.length - new Set(values).size;

  expect(repeated(products.map(({ id }) => id))).toBe(0);
  expect(repeated(products.map(({ name }) => name))).toBe(0);
  // A set yields its members' variants, so a member that was also listed by itself would count
  // twice here.
  expect(repeated(products.flatMap(variantsOf).map(({ id }) => id))).toBe(0);
  expect(repeated(categories.map(({ id }) => id))).toBe(0);
});

it('has products behind every menu entry, and a category behind every product', () => {
  const empty = categories.filter(({ id }) => productsIn(id).length === 0).map(({ id }) => id);
  expect(empty).toEqual([sampleCategories.alternativeQuery, sampleCategories.hidden]);
  expect(
    allProducts()
      .flatMap(({ categoryIds }) => categoryIds)
      .filter((id) => !findCategory(id)),
  ).toEqual([]);
  expect(productsIn(sampleCategories.of120)).toHaveLength(120);
  expect(productsIn(sampleCategories.of2000)).toHaveLength(2000);
});

it('keeps stock apart for each shop and each store', () => {
  const { variantId } = samples.polo;
  const [stock, otherShop] = [createStock(), createStock()];

  stock.take(variantId, 2);
  // Far more than the store has: the level must stop at 0 instead of going negative.
  stock.take(variantId, 999, sampleStores.stocked);

  expect(stock.level(variantId)).toBe(otherShop.level(variantId) - 2);
  expect(stock.level(variantId, sampleStores.stocked)).toBe(0);
  expect(stock.level(variantId, sampleStores.alsoStocked)).toBeGreaterThan(0);
  expect(otherShop.level(variantId, sampleStores.stocked)).toBeGreaterThan(0);
});
