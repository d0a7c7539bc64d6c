import { partition } from 'es-toolkit/array/partition';
import { zip } from 'es-toolkit/array/zip';
import { Hono } from 'hono';
import { findOwner } from '@/sandbox/catalogue/catalogue';
import type { Stock } from '@/sandbox/catalogue/createStock';
import type { Product } from '@/sandbox/catalogue/types';
import { settings } from '@/sandbox/settings';
import type { Shop } from '@/sandbox/shop/types';
import { goesWith, popularIn, similarTo } from './recommenders';

interface RecommendationRequest {
  products?: { id?: string; sku?: string }[];
  categories?: { id?: string }[];
  rules?: { values?: string[] }[];
}

type Recommender = (request: RecommendationRequest, stock: Stock) => Pick<Product, 'id' | 'name'>[];

const forProducts: Recommender = ({ products = [] }, stock) =>
  goesWith(
    products.flatMap(({ id, sku }) => findOwner(id || sku || '') ?? []),
    stock,
  );

const forCategory: Recommender = ({ categories, rules }, stock) =>
  popularIn(categories?.[0]?.id ?? 'root', stock, rules?.[0]?.values);

/** Every other one comes in one size only, and is recommended as a variant, which can go straight into the bag. */
const forStyles: Recommender = ({ categories, rules }, stock) => {
  const liked = popularIn(categories?.[0]?.id ?? 'root', stock, rules?.[0]?.values);
  const [oneSize, sized] = partition(liked, ({ variants, colours }) => variants.length === colours.length);
  const inStock = oneSize.map(({ id, name, variants }) => ({
    id: variants.find((variant) => stock.level(variant.id) > 0)?.id ?? id,
    name,
  }));
  return zip(sized, inStock).flatMap((pair) => pair.filter((product) => product !== undefined));
};

const RECOMMENDERS = new Map([
  ['product-to-product-customized', forProducts],
  ['products-in-all-categories-cart', forProducts],
  ['products-in-a-category', forCategory],
  ['products-in-all-categories-null-search', forCategory],
  ['style-quiz-plp', forStyles],
]);

const UNKNOWN_CLIENT = { message: 'Unknown client id' };

const answerOf = (products: ReturnType<Recommender>) => ({
  recs: products.map(({ id, name }) => ({ id, product_name: name })),
});

export const createRecommendations = ({ stock }: Shop) =>
  new Hono().post(`/v3/personalization/recs/${settings.einsteinSiteId}/:recommender`, async (c) => {
    if (c.req.header('x-cq-client-id') !== settings.einsteinClientId) return c.json(UNKNOWN_CLIENT, 401);
    const recommend = RECOMMENDERS.get(c.req.param('recommender'));
    if (!recommend) return c.json({ message: 'Unknown recommender' }, 404);
    const request = await c.req.json<RecommendationRequest>().catch(() => undefined);
    return request
      ? c.json(answerOf(recommend(request, stock)))
      : c.json({ message: 'The body must be JSON' }, 400);
  });

export const createSimilarItems = ({ stock }: Shop) =>
  new Hono().post('/similar-items', (c) => {
    if (c.req.query('clientId') !== settings.similarItemsClientId) return c.json(UNKNOWN_CLIENT, 401);
    const product = findOwner(c.req.query('products') ?? '');
    return c.json(answerOf(product ? similarTo(product, stock) : []));
  });
