/*
 * Looks up one product by id and answers with its name, price and two sizes of one picture, whose
 * address is built on the request's origin.
 */
import { Hono } from 'hono';
import { findProduct, variantsOf } from '@/sandbox/catalogue/catalogue';
import { productImageUrl } from '@/sandbox/images/imageUrl';

/**
 * Formats the lowest price among the variants: with 98 and 128.5 the tile says $98.00.
 */
const dollars = new Intl.NumberFormat('en-US', { style: 'currency', currency: 'USD' });

/** Where the product blocks of a story look up their tiles. */
export const createProductService = () =>
  new Hono().get('/:id', (c) => {
    const product = findProduct(c.req.param('id'));
    if (!product) return c.json({ message: 'No such product' }, 404);
    const picture = productImageUrl(new URL(c.req.url).origin, product);
    return c.json({
      name: product.name,
      price: {
        formattedValue: dollars.format(Math.min(...variantsOf(product).map(({ price }) => Number(price)))),
      },
      galleryImageList: {
        galleryImage: [
          { format: 'Zoom', url: `${picture}?$qm_df_zoom_lif$` },
          { format: 'Regular_Mobile', url: `${picture}?$plpMob$` },
        ],
      },
    });
  });
