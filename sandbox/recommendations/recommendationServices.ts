/*
 * Answers two recommendation services with the same kind of list. A request's client id is first
 * turned into an `Offer`, which says what stock and which app to choose for; an unknown id ends in
 * 401. The choosing is left to the recommenders, and `answerOf` shapes their products for the
 * response.
 */
import { partition } from 'es-toolkit/array/partition';
import { zip } from 'es-toolkit/array/zip';
import { Hono } from 'hono';
import { findOwner } from '@/sandbox/catalogue/catalogue';
import type { Stock } from '@/sandbox/catalogue/createStock';
import type { Product } from '@/sandbox/catalogue/types';
import { settings } from '@/sandbox/settings';
import type { Shop } from '@/sandbox/shop/types';
import { goesWith, type Offer, popularIn, similarTo } from './recommenders';

/**
 * The fields are optional because each recommender reads just its own: `products` for one,
 * `categories` and `rules` for the others.
 */
interface RecommendationRequest {
  products?: { id?: string; sku?: string }[];
  categories?: { id?: string }[];
  rules?: { values?: string[] }[];
}

/**
 * Id and name are enough, which lets `forStyles` return a variant's id under its product's name.
 */
type Recommender = (request: RecommendationRequest, offer: Offer) => Pick<Product, 'id' | 'name'>[];

/**
 * `||` rather than `??`, because clients send a blank id beside a filled sku. Ids that belong to
 * no product are dropped, and with none left `goesWith` chooses from all departments.
 */
const forProducts: Recommender = ({ products = [] }, offer) =>
  goesWith(
    products.flatMap(({ id, sku }) => findOwner(id || sku || '') ?? []),
    offer,
  );

/**
 * Just the first category and the first rule count. Without a category the whole catalogue is
 * used, and without a rule any style will do.
 */
const forCategory: Recommender = ({ categories, rules }, offer) =>
  popularIn(categories?.[0]?.id ?? 'root', offer, rules?.[0]?.values);

/** Every other one comes in one size only, and is recommended as a variant, which can go straight into the bag. */
const forStyles: Recommender = ({ categories, rules }, offer) => {
  const liked = popularIn(categories?.[0]?.id ?? 'root', offer, rules?.[0]?.values);
  // As many variants as colours means one size: 3 colours in one size make 3 variants, while 2
  // colours in 4 sizes make 8.
  const [oneSize, sized] = partition(liked, ({ variants, colours }) => variants.length === colours.length);
  // The first variant in stock stands for the product; the product's own id is the fallback.
  const inStock = oneSize.map(({ id, name, variants }) => ({
    id: variants.find((variant) => offer.stock.level(variant.id) > 0)?.id ?? id,
    name,
  }));
  // `zip` runs to the end of the longer list and pads the shorter with undefined, hence the
  // filter: 3 sized and 1 one-size come out as sized, one-size, sized, sized.
  return zip(sized, inStock).flatMap((pair) => pair.filter((product) => product !== undefined));
};

/**
 * A `Map` knows just these names, whereas a plain object would also answer to inherited ones such
 * as `constructor`.
 */
const RECOMMENDERS = new Map([
  ['product-to-product-customized', forProducts],
  ['products-in-all-categories-cart', forProducts],
  ['products-in-a-category', forCategory],
  ['products-in-all-categories-null-search', forCategory],
  ['style-quiz-plp', forStyles],
]);

const UNKNOWN_CLIENT = { message: 'Unknown client id' };

/** What the client of this id can be offered; nothing when it is neither app's. */
const offerTo = (
  clientId: string | undefined,
  { qm, tamsel }: { qm: string; tamsel: string },
  stock: Stock,
): Offer | undefined =>
  clientId === qm || clientId === tamsel ? { stock, isTamsel: clientId === tamsel } : undefined;

const answerOf = (products: ReturnType<Recommender>) => ({
  recs: products.map(({ id, name }) => ({ id, product_name: name })),
});

export const createRecommendations = ({ stock }: Shop) =>
  new Hono().post(`/v3/personalization/recs/${settings.einsteinSiteId}/:recommender`, async (c) => {
    const offer = offerTo(c.req.header('x-cq-client-id'), settings.einsteinClientIds, stock);
    if (!offer) return c.json(UNKNOWN_CLIENT, 401);
    const recommend = RECOMMENDERS.get(c.req.param('recommender'));
    if (!recommend) return c.json({ message: 'Unknown recommender' }, 404);
    // A body that can't be parsed becomes undefined and ends in 400, as does a bare `null`.
    const request = await c.req.json<RecommendationRequest>().catch(() => undefined);
    return request
      ? c.json(answerOf(recommend(request, offer)))
      : c.json({ message: 'The body must be JSON' }, 400);
  });

export const createSimilarItems = ({ stock }: Shop) =>
  new Hono().post('/similar-items', (c) => {
    const offer = offerTo(c.req.query('clientId'), settings.similarItemsClientIds, stock);
    if (!offer) return c.json(UNKNOWN_CLIENT, 401);
    // The parameter is read as a single id. An unknown one gives an empty list with status 200,
    // not an error.
    const product = findOwner(c.req.query('products') ?? '');
    return c.json(answerOf(product ? similarTo(product, offer) : []));
  });
