/*
 * Holds the promotions and finds them by id or for a product. Products carry ids alone, and an id
 * without a promotion here is ignored.
 */
import type { Product, Promotion } from './types';

export const KNITWEAR_EVENT: Promotion = {
  id: 'knitwear-event',
  name: 'The Knitwear Event',
  callout: 'Enjoy 25% off in your bag',
  details: 'Take 25% off selected merino styles. The reduction is shown in your bag; no code is needed.',
  percentOff: 25,
};

const promotions = [KNITWEAR_EVENT];

export const findPromotion = (id: string) => promotions.find((promotion) => promotion.id === id);

export const promotionsOf = (product: Product) =>
  promotions.filter(({ id }) => product.promotionIds.includes(id));
