/*
 * Serves products, their recommendations and promotions by id. Each route supplies a function that
 * turns an id into a document, or into undefined when nothing is found, and hands it to
 * readDocuments. The product routes share the stock given to productRoutes.
 */
import { type Context, Hono } from 'hono';
import { findOwner } from '@/sandbox/catalogue/catalogue';
import type { Stock } from '@/sandbox/catalogue/createStock';
import { findPromotion } from '@/sandbox/catalogue/promotions';
import { goesWith, type Offer } from '@/sandbox/recommendations/recommenders';
import { isTamselApp } from '@/sandbox/shopApi/access';
import { Fault } from '@/sandbox/shopApi/Fault';
import { readDocuments } from '@/sandbox/shopApi/readDocuments';
import { originOf } from '@/sandbox/shopApi/requests';
import { type ProductRequest, productDocument } from './productDocument';

/** No American zip code begins with 000. */
const ZIP_CODE = /^(?!000)\d{5}(-\d{4})?$/;

function productRequestOf(c: Context, stock: Stock): ProductRequest {
  const { expand, all_images, userZipCode, bopis_stores } = c.req.query();
  // A request without a zip code passes; one that is given must match the pattern.
  if (userZipCode && !ZIP_CODE.test(userZipCode)) {
    throw new Fault(400, 'InvalidZipCodeException', `The zip code '${userZipCode}' could not be found.`);
  }
  // A missing expand becomes an empty list, which asks for no optional section, while
  // 'prices,images' asks for those two. A zip code of 10001-1234 is cut to 10001.
  return {
    origin: originOf(c),
    stock,
    isTamsel: isTamselApp(c),
    expand: expand?.split(',') ?? [],
    allImages: all_images === 'true',
    zipCode: userZipCode?.slice(0, 5),
    storeIds: bopis_stores ? bopis_stores.split(',') : undefined,
  };
}

function recommendationsDocument(id: string, offer: Offer) {
  const product = findOwner(id);
  return (
    product && {
      _type: 'product',
      id,
      name: product.name,
      recommendations: goesWith([product], offer).map((each) => ({ recommended_item_id: each.id })),
    }
  );
}

function promotionDocument(id: string) {
  const promotion = findPromotion(id);
  return (
    promotion && {
      _type: 'promotion',
      id,
      name: promotion.name,
      callout_msg: promotion.callout,
      details: promotion.details,
    }
  );
}

export const productRoutes = (stock: Stock) =>
  new Hono()
    .get('/products/:ids', (c) => {
      // Built once before the documents, so a bad zip code fails the whole request and all ids
      // share the same options.
      const request = productRequestOf(c, stock);
      return readDocuments(c, 'Product', (id) => productDocument(id, request));
    })
    .get('/products/:ids/recommendations', (c) =>
      readDocuments(c, 'Product', (id) => recommendationsDocument(id, { stock, isTamsel: isTamselApp(c) })),
    )
    .get('/promotions/:ids', (c) => readDocuments(c, 'Promotion', promotionDocument));
