/*
 * Answers requests for reviews, products and statistics, and mounts the review form beside them. A
 * `/data` request must pass the passkey check and then the version check before its handler runs;
 * the form lies outside both. Handlers find products through `productsIn`, and `answer` wraps
 * results and refusals alike in one envelope, so a client must look at `HasErrors` and not at the
 * status.
 */
import { orderBy } from 'es-toolkit/array/orderBy';
import { type Context, Hono } from 'hono';
import { findOwner } from '@/sandbox/catalogue/catalogue';
import { settings } from '@/sandbox/settings';
import { productDocument, reviewDocument, totalsDocument } from './reviewDocuments';
import { reviewFormRoutes } from './reviewFormRoutes';
import { reviewsOf, type SampleReview } from './sampleReviews';

const MAX_LIMIT = 100;

const SORT_FIELDS = new Map<string, keyof SampleReview>([
  ['Rating', 'rating'],
  ['Helpfulness', 'helpfulVotes'],
  ['SubmissionTime', 'submittedAt'],
]);

/**
 * `more` is spread last so that it can replace any default. The default total fits unpaged
 * answers; `pageOfReviews` sets its own.
 */
const answer = (c: Context, Results: unknown[], more?: object) =>
  c.json({
    Limit: 10,
    Offset: 0,
    TotalResults: Results.length,
    Results,
    Includes: {},
    HasErrors: false,
    Errors: [],
    ...more,
  });

/** The service refuses with status 200. */
const refuse = (c: Context, Code: string, Message: string) =>
  answer(c, [], { HasErrors: true, Errors: [{ Code, Message }] });

/** The known products that the request's filters name in this field. */
const productsIn = (c: Context, field: string) =>
  (c.req.queries('Filter') ?? []).flatMap((filter) => {
    // A filter reads like `ProductId:123`. Without a colon the id is blank.
    const [name, id = ''] = filter.split(':');
    const product = name === field ? findOwner(id) : undefined;
    // The id is returned as the client sent it, even when it is a variant's, so the client can
    // match the answer to its question. The reviews are those of the owning product.
    return product ? [{ id, reviews: reviewsOf(product) }] : [];
  });

function pageOfReviews(c: Context) {
  const { Limit = '10', Offset = '0', Sort = 'SubmissionTime:desc' } = c.req.query();
  const [limit, offset] = [Number(Limit), Number(Offset)];
  // Written as a negation so that NaN is refused too: `abc` fails both comparisons. 1 and 100
  // pass, 0 and 101 do not.
  if (!(limit > 0 && limit <= MAX_LIMIT))
    return refuse(c, 'ERROR_PARAM_INVALID_LIMIT', 'Invalid limit value');
  if (!(offset >= 0)) return refuse(c, 'ERROR_PARAM_INVALID_OFFSET', 'Invalid offset value');

  const [name = '', direction] = Sort.split(':');
  const field = SORT_FIELDS.get(name);
  // Both parts are needed: `Rating` alone has no direction and is refused.
  if (!field || (direction !== 'asc' && direction !== 'desc')) {
    return refuse(c, 'ERROR_PARAM_INVALID_SORT_ATTRIBUTE', `Invalid sort attribute: ${Sort}`);
  }

  const products = productsIn(c, 'ProductId');
  // Reviews of several products are pooled before sorting, so one page can mix them.
  const sorted = orderBy(
    products.flatMap(({ reviews }) => reviews),
    [field],
    [direction],
  );
  // The total is counted before the cut: with 12 reviews, limit 10 and offset 10 return the last 2
  // and a total of 12. An offset past the end gives an empty page with the same total.
  return answer(c, sorted.slice(offset, offset + limit).map(reviewDocument), {
    Limit: limit,
    Offset: offset,
    TotalResults: sorted.length,
    Includes: {
      Products: Object.fromEntries(products.map(({ id, reviews }) => [id, productDocument(id, reviews)])),
    },
  });
}

export const createReviews = () =>
  new Hono()
    .route('/display', reviewFormRoutes())
    .use('/data/*', async (c, next) => {
      if (c.req.query('passkey') !== settings.reviewsPasskey) {
        return refuse(c, 'ERROR_PARAM_INVALID_API_KEY', 'The passkey provided is invalid.');
      }
      return c.req.query('apiversion') === '5.4'
        ? next()
        : refuse(c, 'ERROR_UNSUPPORTED', 'Unsupported API version');
    })
    .get('/data/reviews.json', pageOfReviews)
    .get('/data/products.json', (c) =>
      answer(
        c,
        productsIn(c, 'id').map(({ id, reviews }) => productDocument(id, reviews)),
      ),
    )
    .get('/data/statistics.json', (c) =>
      answer(
        c,
        productsIn(c, 'ProductId').map(({ id, reviews }) => ({
          ProductStatistics: { ProductId: id, ReviewStatistics: totalsDocument(reviews) },
        })),
      ),
    );
