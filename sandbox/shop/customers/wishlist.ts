import { samples } from '@/sandbox/catalogue/samples';
import { newId } from '@/sandbox/shop/newId';
import type { CustomAttributes, Member, ProductList } from '@/sandbox/shop/types';

const newItem = (productId: string, custom: CustomAttributes = {}) => ({
  id: newId(),
  productId,
  quantity: 1,
  custom,
});

const newWishlist = (items: ProductList['items'] = []): ProductList => ({
  id: newId(),
  type: 'wish_list',
  name: 'Wishlist',
  description: '',
  items,
});

/** A wishlist of which some can go straight into the bag, some needs a choice first, and the chair is sold by an advisor. */
export const sampleWishlist = () =>
  newWishlist([
    newItem(samples.promoted.variantId),
    newItem(samples.saleRangeFull.id),
    newItem(samples.singleVariant.id),
    newItem(samples.customGiftCard.id, { c_customPrice: '150' }),
    newItem(samples.furniture.variantId),
  ]);

export function addToWishlist(member: Member, productId: string) {
  let wishlist = member.productLists.find((list) => list.type === 'wish_list');
  if (!wishlist) {
    wishlist = newWishlist();
    member.productLists.push(wishlist);
  }
  if (!wishlist.items.some((item) => item.productId === productId)) {
    wishlist.items.push(newItem(productId));
  }
}
