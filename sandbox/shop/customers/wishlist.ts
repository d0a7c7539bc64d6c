import { newId } from '@/sandbox/shop/newId';
import type { Member } from '@/sandbox/shop/types';

export function addToWishlist(member: Member, productId: string) {
  let wishlist = member.productLists.find((list) => list.type === 'wish_list');
  if (!wishlist) {
    wishlist = { id: newId(), type: 'wish_list', name: 'Wishlist', description: '', items: [] };
    member.productLists.push(wishlist);
  }
  if (!wishlist.items.some((item) => item.productId === productId)) {
    wishlist.items.push({ id: newId(), productId, quantity: 1, custom: {} });
  }
}
