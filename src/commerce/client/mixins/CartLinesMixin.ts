import sumBy from 'lodash/sumBy';
import {
  getCurrentNumberOfGiftWrappedItems,
  getDeltaForGiftWrap,
  getItemIdOfGiftWrap,
} from '@/commerce/cart/giftWrap';
import { isMissing, isRefusal } from '@/commerce/client/errors';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { Personalization } from '@/commerce/records/selection';
import { CommerceCloudRequestMapping } from '@/commerce/requests/CommerceCloudRequestMapping';
import type { AddToCartOptions, CartItemChanges } from '@/commerce/types';
import { logError } from '@/foundation/errors/logError';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { path } from '@/foundation/utils/path';
import { recordFailure } from '@/platform/failures/recordFailure';
import type { CartMixin } from './CartMixin';

const IN_ENGLISH = '?locale=en-US';

type LineChange = [cart: NormalizedCart, itemId: string, changes: CartItemChanges, query?: string];

/**
 * The basket's lines and coupons. The gift-box line is kept in step with the lines packed in one, which it takes to be
 * the only change under way.
 */
export function CartLinesMixin(Base: ReturnType<typeof CartMixin>) {
  return class extends Base {
    async addToCart(
      productId: string,
      quantity = 1,
      _product?: NormalizedProduct,
      personalization?: Personalization,
      customProperties?: CartItemChanges,
      { fromStoreId, sddNddZipCode }: AddToCartOptions = {},
    ): Promise<NormalizedCart> {
      const cart = await this.fetchCart();
      const bonusOffer = cart.bonusDiscountLineItems?.find(({ bonusProducts }) =>
        bonusProducts.some(({ id }) => id === productId),
      );
      const line = {
        c_fromStoreId: fromStoreId || undefined,
        product_id: productId,
        quantity,
        bonus_discount_line_item_id: bonusOffer?.id,
        ...(personalization && CommerceCloudRequestMapping.cartItemOptions(personalization)),
        ...customProperties,
      };
      const headers =
        sddNddZipCode && featureEnabled(Features.SDD) ? { 'x-user-zipcode': sddNddZipCode } : {};
      const countUnits = ({ items }: NormalizedCart) =>
        sumBy(items, (item) => (item.productId === productId ? item.quantity : 0));

      try {
        const basket = await this.basketRequest(cart.id, 'POST', '/items', { data: [line], headers });
        return await this.refreshCart(basket, cart);
      } catch (error) {
        // Only the answer may have been lost. Told of a failure, the shopper would add it a second time.
        const current = isRefusal(error) ? undefined : await this.fetchCart().catch(recordFailure);
        if (current && countUnits(current) > countUnits(cart)) return current;
        throw error;
      }
    }

    async updateCartItem(itemId: string, changes: CartItemChanges): Promise<NormalizedCart> {
      return this.changeLine(await this.currentCart(), itemId, changes, IN_ENGLISH);
    }

    /** Makes the line a pick-up at the store. */
    async updateCartItemShipment(
      itemId: string,
      productId: string,
      quantity: number,
      storeId: string,
    ): Promise<NormalizedCart> {
      const changes = { product_id: productId, quantity };
      const query = path`?isBopis=true&storeID=${storeId}`;
      return this.changeLine(await this.currentCart(), itemId, changes, query);
    }

    /** Sets a line's quantity, counting its gift boxes from the basket as the backend has it now. */
    async customUpdateCartItemQty(itemId: string, quantity: number): Promise<NormalizedCart> {
      return this.changeLine(await this.fetchCart(), itemId, { quantity });
    }

    /** Moves the gift-box line by as much as the given line is about to move. */
    async updateGiftBoxCartItemQuantity(
      { items }: NormalizedCart,
      basketId: string,
      line: CartItem,
      newQuantity: number,
    ): Promise<void> {
      const giftBoxItemId = getItemIdOfGiftWrap(items);
      if (!giftBoxItemId) return;
      const quantity = Math.max(
        0,
        getCurrentNumberOfGiftWrappedItems(items) + getDeltaForGiftWrap(line, newQuantity),
      );
      await this.basketRequest(basketId, 'PATCH', path`/items/${giftBoxItemId}` + IN_ENGLISH, {
        data: { quantity },
      });
    }

    /** Sets a line's gift box or message. The backend adds and drops the gift-box line itself. */
    addGiftToCart(itemId: string, changes: CartItemChanges): Promise<NormalizedCart> {
      return this.changeCart('PATCH', path`/items/${itemId}`, { data: changes });
    }

    updateCartItemQty(itemId: string, quantity: number): Promise<NormalizedCart> {
      return this.changeCart('PATCH', path`/items/${itemId}`, { data: { quantity } });
    }

    removeCartItem(itemId: string): Promise<NormalizedCart> {
      return this.changeCart('DELETE', path`/items/${itemId}`);
    }

    applyPromo(code: string): Promise<NormalizedCart> {
      return this.changeCart('POST', '/coupons', { data: { code } });
    }

    removePromo(couponItemId: string): Promise<NormalizedCart> {
      return this.changeCart('DELETE', path`/coupons/${couponItemId}`);
    }

    private changeLine(...change: LineChange): Promise<NormalizedCart> {
      return this.sendLineChange(...change).catch((error: unknown) => {
        // Another device has taken the line out before.
        const [, , { quantity }] = change;
        if (quantity === 0 && isMissing(error)) return this.fetchCart();
        throw error;
      });
    }

    private async sendLineChange(...[cart, itemId, changes, query = '']: LineChange) {
      const line = cart.items.find((item) => item.itemId === itemId);
      const send = () =>
        this.basketRequest(cart.id, 'PATCH', path`/items/${itemId}` + query, { data: changes });
      if (!line?.c_hasGiftBox || changes.quantity === undefined) return this.refreshCart(await send(), cart);

      await this.updateGiftBoxCartItemQuantity(cart, cart.id, line, changes.quantity);
      const basket = await send().catch(async (error: unknown) => {
        // The line stays as it was, or is gone, so boxes for its new quantity must not be charged.
        if (isRefusal(error)) {
          const quantity = isMissing(error) ? 0 : line.quantity;
          await this.updateGiftBoxCartItemQuantity(cart, cart.id, line, quantity).catch(logError);
        }
        throw error;
      });
      return this.refreshCart(basket, cart);
    }
  };
}
