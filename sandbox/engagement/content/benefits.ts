/*
 * Makes small slides for two inboxes. A fixed list fills `benefits`, and the stores that take
 * appointment requests fill `stores`. Only the store slides carry an action, a link to that
 * store's details.
 */
import { stores } from '@/sandbox/catalogue/stores';
import { addressesAt } from '@/sandbox/engagement/addresses';
import { deepLink, message } from '@/sandbox/engagement/blocks';
import type { Section } from '@/sandbox/engagement/types';
import { slide } from './slide';

const BENEFITS: [eyebrow: string, title: string, picture: string][] = [
  ['Delivery', 'Fast Shipping and Easy Returns', 'gift-delivery'],
  ['Early access', 'Be First to See Each Collection', 'alcove-women-preview'],
  ['Your wishlist', 'Keep What You Love in One Place', 'bag-wishlist'],
  ['For you', 'An Edit That Knows Your Style', 'flatlay-sweaters-edit'],
];

/**
 * Matched by position to the stores left after the filter below, so a change in the order of
 * either list moves the pictures to other stores. With three names here, a fourth store would fall
 * back to its own name as the name of its picture.
 */
const STORE_PICTURES = ['townhouse-madison', 'women-oak-street', 'townhouse-beverly-hills'];

/** What an account brings, and the landmark stores, where a visit can be booked. */
export const benefits: Section = (origin) => {
  const { coverPicture } = addressesAt(origin);
  const landmarks = stores.filter(({ custom }) => custom.c_appointmentRequestEnabled);

  return {
    messages: [
      ...BENEFITS.map(([eyebrow, title, picture]) =>
        message('benefits', title, {
          private_blocks: [slide(coverPicture(picture), { eyebrow, title, isSmall: true })],
        }),
      ),
      ...landmarks.map(({ id, name, city }, index) =>
        message('stores', name, {
          private_blocks: [
            slide(coverPicture(STORE_PICTURES[index] ?? name), { eyebrow: city, title: name, isSmall: true }),
          ],
          actions: deepLink(`${origin}/Stores-Details?StoreID=${id}`),
        }),
      ),
    ],
  };
};
