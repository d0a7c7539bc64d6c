import { sumBy } from 'es-toolkit/math/sumBy';
import {
  getCurrentNumberOfGiftWrappedItems,
  getDeltaForGiftWrap,
  getItemIdOfGiftWrap,
} from '@/commerce/cart/giftWrap';
import { keepGiftBoxes } from '@/commerce/cart/keepGiftBoxes';
import { unlessMade } from '@/commerce/client/unlessMade';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import { CommerceCloudRequestMapping } from '@/commerce/requests/CommerceCloudRequestMapping';
import { forgetCheckedItem } from '@/commerce/storage/checkedItems';
import type { CartItemChanges, NewLine } from '@/commerce/types';
import { logError } from '@/foundation/errors/logError';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { path } from '@/foundation/utils/path';
import type { CartMixin } from './CartMixin';

const IN_ENGLISH = '?locale=en-US';

/** Whether the line is as a change was to leave it; with a quantity of 0, whether it has gone. */
function isChanged({ items }: NormalizedCart, itemId: string, changes: CartItemChanges): boolean {
  const line = items.find((item) => item.itemId === itemId);
  if (!line || changes.quantity === 0) return !line && changes.quantity === 0;
  const { product_id: productId = line.productId, ...fields } = changes;
  return Object.entries({ ...fields, productId }).every(
    ([name, value]) => (Reflect.get(line, name) || undefined) === (value || undefined),
  );
}

/**
 * The basket's lines and coupons. The gift-box line is kept in step with the lines packed in one, which it takes to be
 * the only change under way.
 */
export function CartLinesMixin(Base: ReturnType<typeof CartMixin>) {
  abstract class Client extends Base {
    /** Adds all of the lines, or none of them, to the basket as it was just `read`. An empty one would be read once more. */
    async addLines(lines: NewLine[], read?: NormalizedCart): Promise<NormalizedCart> {
      const cart = read?.id ? read : await this.currentCart();
      const data = lines.map(
        ({ productId, quantity = 1, personalization, customProperties, fromStoreId }) => ({
          c_fromStoreId: fromStoreId || undefined,
          product_id: productId,
          quantity,
          bonus_discount_line_item_id: cart.bonusDiscountLineItems?.find(({ bonusProducts }) =>
            bonusProducts.some(({ id }) => id === productId),
          )?.id,
          ...(personalization && CommerceCloudRequestMapping.cartItemOptions(personalization)),
          ...customProperties,
        }),
      );
      const zipCode = lines.find(({ sddNddZipCode }) => sddNddZipCode)?.sddNddZipCode;
      const headers = zipCode && featureEnabled(Features.SDD) ? { 'x-user-zipcode': zipCode } : {};

      const ids = data.map((line) => line.product_id);
      const countUnits = ({ items }: NormalizedCart) =>
        sumBy(items, ({ productId, quantity }) => (ids.includes(productId) ? quantity : 0));
      const wanted = countUnits(cart) + sumBy(data, ({ quantity }) => quantity);
      const add = this.basketRequest(cart.id, 'POST', '/items', { data, headers });
      return unlessMade(
        this,
        add.then((basket) => this.refreshCart(basket, cart)),
        (current) => countUnits(current) >= wanted,
      );
    }

    async updateCartItem(itemId: string, changes: CartItemChanges): Promise<NormalizedCart> {
      const cart = await this.currentCart();
      const line = cart.items.find((item) => item.itemId === itemId);
      const { quantity = line?.quantity } = changes;
      const movesBoxes = line?.c_hasGiftBox && quantity !== line.quantity;
      return this.changeLine(movesBoxes ? await this.fetchCart() : cart, itemId, changes, IN_ENGLISH);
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
      return this.changeLine(await this.currentCart(), itemId, changes, query, {
        ...changes,
        c_fromStoreId: storeId,
      });
    }

    /** Sets a line's quantity, counting its gift boxes from the basket as the backend has it now. */
    async customUpdateCartItemQty(itemId: string, quantity: number): Promise<NormalizedCart> {
      return this.changeLine(await this.fetchCart(), itemId, { quantity });
    }

    /** Moves the gift-box line by as much as the given line is about to move. */
    async updateGiftBoxCartItemQuantity(
      cart: NormalizedCart,
      line: CartItem,
      newQuantity: number,
    ): Promise<void> {
      const giftBoxItemId = getItemIdOfGiftWrap(cart.items);
      if (!giftBoxItemId) return;
      const count = getCurrentNumberOfGiftWrappedItems(cart.items) + getDeltaForGiftWrap(line, newQuantity);
      await this.changeLine(cart, giftBoxItemId, { quantity: Math.max(0, count) }, IN_ENGLISH);
    }

    /** Sets a line's gift box or message. The backend adds and drops the gift-box line itself. */
    async addGiftToCart(itemId: string, changes: CartItemChanges): Promise<NormalizedCart> {
      return this.changeLine(await this.currentCart(), itemId, changes);
    }

    applyPromo(code: string): Promise<NormalizedCart> {
      return this.changeCart('POST', '/coupons', { data: { code } });
    }

    removePromo(couponItemId: string): Promise<NormalizedCart> {
      return this.changeCart('DELETE', path`/coupons/${couponItemId}`);
    }

    /** Sends the changes to a line, which leave it as `outcome` says. */
    private async changeLine(
      cart: NormalizedCart,
      itemId: string,
      changes: CartItemChanges,
      query = '',
      outcome = changes,
    ): Promise<NormalizedCart> {
      const line = cart.items.find((item) => item.itemId === itemId);
      const { quantity = line?.quantity } = changes;
      const boxed = line?.c_hasGiftBox && quantity !== line.quantity ? line : undefined;
      if (line && quantity === 0) await forgetCheckedItem(cart.id, line.productId);

      const change = async () => {
        if (boxed) await this.updateGiftBoxCartItemQuantity(cart, boxed, quantity ?? 0);
        const url = path`/items/${itemId}` + query;
        return this.refreshCart(await this.basketRequest(cart.id, 'PATCH', url, { data: changes }), cart);
      };
      return unlessMade(this, change(), (current) => isChanged(current, itemId, outcome)).catch(
        async (error: unknown) => {
          // The line stays as it was, or is gone, so boxes for its new quantity must not be charged.
          if (boxed)
            await this.fetchCart()
              .then((latest) => keepGiftBoxes(this, latest))
              .catch(logError);
          throw error;
        },
      );
    }
  }
  return Client;
}
