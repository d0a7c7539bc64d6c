/*
 * Carries out the shopper's cart, checkout, payment and order operations. A cart change reads the
 * active cart through `fetchCart` for its id and version, posts its actions with them, and
 * normalizes the cart that comes back. The platform refuses a change with an outdated version, so
 * two changes started together can collide; await one before starting the next. Carts reach the
 * middleware as `fetchCart`, unless the operation passes a name of its own.
 */
import type * as Platform from '@commercetools/platform-sdk';
import { failWith, NoDocumentError, notCarriedOut, refusalStatus } from '@/commerce/commercetools/failures';
import { cartAddress } from '@/commerce/commercetools/normalizers/denormalizers';
import * as Normalizers from '@/commerce/commercetools/normalizers/Normalizers';
import { toCents } from '@/commerce/commercetools/normalizers/shared';
import type { VersionedCart } from '@/commerce/commercetools/types';
import type { OrderRecord } from '@/commerce/records/order';
import type { NormalizedPayment, PaymentInstrumentRequest } from '@/commerce/records/payment';
import type { ShippingMethodResponse } from '@/commerce/records/shipment';
import type { BillingAddressOptions, ShipmentAddressOptions } from '@/commerce/types';
import { path } from '@/foundation/utils/path';
import type { ProductCatalogMixin } from './ProductCatalogMixin';

/**
 * What a change has to name: the cart, and the state of it that the change was based on.
 */
interface CartVersion {
  id: string;
  version: number;
}

/** Has the answer tell the codes that the shopper has entered. A cart only refers to them. */
const WITH_CODES = { expand: 'discountCodes[*].discountCode' };

const NO_CART_FOR_PROMO = 'No cart version number or ID was supplied';
const NO_CART_TO_ADD_TO = 'Unable to add to cart';
const NO_CART_FOR_QUANTITY = 'Unable to update item qty';

export const CartMixin = (Parent: ReturnType<typeof ProductCatalogMixin>) =>
  class extends Parent {
    readonly updateGiftOptions = notCarriedOut;
    readonly updateOrder = notCarriedOut;
    readonly updateOrderPayment = notCarriedOut;
    readonly fetchPaymentMethods = notCarriedOut;

    /**
     * Gives the active cart, and creates one when the platform answers that there is none. Callers
     * can therefore count on a cart, but even a plain read may write.
     */
    async fetchCart(): Promise<VersionedCart> {
      const cart = await this.shopper
        .get<Platform.Cart>('/me/active-cart', WITH_CODES)
        .catch((error: unknown) => {
          // After any other failure the cart may well exist, and a new one would hide it.
          if (refusalStatus(error) !== 404) throw error;
          // The new cart takes its currency and country from the data source's settings for the
          // store.
          return this.shopper.post<Platform.Cart>('/me/carts', {
            currency: this.storeCurrencyCode,
            country: this.countryCode,
            taxMode: 'Platform',
          } satisfies Platform.MyCartDraft);
        });
      return this.finish(cart);
    }

    async destroyCart(): Promise<boolean> {
      // As `activeCart` goes through `fetchCart`, a shopper without a cart gets one here, which is
      // then deleted.
      const { id, version } = await this.activeCart('Unable to destroy cart!');
      const deleted = await this.shopper.delete<Platform.Cart>(path`/me/carts/${id}`, { version });
      if (!deleted.id) throw new Error('There was no cart found to destroy');
      return true;
    }

    /**
     * The platform numbers variants within their product, so the variant's id means nothing
     * without the product's. It comes as a string and goes out as a number: `'3'` becomes 3.
     */
    async addToCart(variantId: string, quantity = 1, product?: { id: string }): Promise<VersionedCart> {
      if (!product) throw new Error('Product is required');
      // The active cart is awaited before the `catch` is attached. A failure to read it keeps its
      // own text, and the text below stands for a failed update. The other changes with a `catch`
      // work the same way.
      const cart = await this.update(await this.activeCart(NO_CART_TO_ADD_TO), {
        action: 'addLineItem',
        productId: product.id,
        variantId: Number.parseInt(variantId, 10),
        quantity,
      }).catch(failWith('An error occurred while adding an item to cart'));
      return this.finish(cart);
    }

    async removeCartItem(lineItemId: string): Promise<VersionedCart> {
      const cart = await this.update(await this.activeCart(NO_CART_FOR_QUANTITY), {
        action: 'removeLineItem',
        lineItemId,
      }).catch(failWith('An error occurred removing the cart item'));
      return this.finish(cart);
    }

    async updateCartItemQty(lineItemId: string, quantity: number): Promise<VersionedCart> {
      // Zero means removal, so a failure then carries the text of `removeCartItem`.
      if (quantity === 0) return this.removeCartItem(lineItemId);
      const cart = await this.update(await this.activeCart(NO_CART_FOR_QUANTITY), {
        action: 'changeLineItemQuantity',
        lineItemId,
        quantity,
      }).catch(failWith('An error occurred while updating the Cart Item Qty'));
      return this.finish(cart);
    }

    async applyPromo(code: string): Promise<VersionedCart> {
      const cart = await this.update(await this.activeCart(NO_CART_FOR_PROMO), {
        action: 'addDiscountCode',
        code,
      }).catch(failWith('There was an issue adding the promo code'));
      // Not `finish`, because the middleware has an entry of its own for this operation.
      // Middleware that completes carts has to be registered under `applyPromo` and `removePromo`
      // as well as `fetchCart`.
      return this.runMiddleware('applyPromo', cart, Normalizers.cart(this, cart));
    }

    /**
     * Takes the id of the discount code, not the text that the shopper typed into `applyPromo`.
     */
    async removePromo(id: string): Promise<VersionedCart> {
      const cart = await this.update(await this.activeCart(NO_CART_FOR_PROMO), {
        action: 'removeDiscountCode',
        discountCode: { typeId: 'discount-code', id },
      }).catch((error: unknown) => {
        // An answer that is no document gets the operation's text. Other failures go on unchanged,
        // so the caller sees the platform's own refusal.
        if (!(error instanceof NoDocumentError)) throw error;
        return failWith('An error has occurred removing the promo')(error);
      });
      return this.runMiddleware('removePromo', cart, Normalizers.cart(this, cart));
    }

    setCustomerInfo({ email }: { email?: string }): Promise<VersionedCart> {
      return this.change({ action: 'setCustomerEmail', email });
    }

    setShipmentAddress(request: Partial<ShipmentAddressOptions>): Promise<VersionedCart> {
      const address = cartAddress(request.address);
      // Both addresses travel in one request under one version. Two separate changes would each
      // need to read the cart again.
      const billing = request.useAsBilling ? [{ action: 'setBillingAddress', address } as const] : [];
      return this.change({ action: 'setShippingAddress', address }, ...billing);
    }

    /**
     * The mirror image of `setShipmentAddress`: billing is set, and shipping follows if asked.
     */
    setBillingAddress(request: BillingAddressOptions): Promise<VersionedCart> {
      const address = cartAddress(request.address);
      const shipping = request.useAsShipping ? [{ action: 'setShippingAddress', address } as const] : [];
      return this.change({ action: 'setBillingAddress', address }, ...shipping);
    }

    async fetchShippingMethods(cartId: string): Promise<ShippingMethodResponse> {
      const fail = failWith('Error retrieving shipping methods');
      const { results } = await this.client
        .get<Platform.ShippingMethodPagedQueryResponse>('/shipping-methods/matching-cart', { cartId })
        .catch(fail);
      // The first match becomes the default. With no match `fail` throws, so `first.id` is not
      // read from an empty list; the caller sees the text above, with this reason as the cause.
      const first = results[0] ?? fail('No method matches the cart');
      const methods = { shippingMethods: results.map(Normalizers.shippingMethod), defaultMethodId: first.id };
      return this.runMiddleware('fetchShippingMethods', results, methods);
    }

    async setShipmentMethod({
      cartId,
      methodId,
    }: {
      cartId: string;
      methodId: string;
    }): Promise<VersionedCart> {
      // The version comes from the active cart but the id from the caller. `cartId` has to name
      // the active cart, or the version belongs to another cart.
      const { version } = await this.activeCart('No cart found!');
      const cart = await this.update(
        { id: cartId, version },
        { action: 'setShippingMethod', shippingMethod: { typeId: 'shipping-method', id: methodId } },
      ).catch(failWith('An Error has occurred setting shipping method'));
      return this.runMiddleware(
        'setShipmentMethod',
        cart,
        Normalizers.normalizeShippingMethodSet(this, cart),
      );
    }

    async addPayment(cartId: string, { amount }: PaymentInstrumentRequest): Promise<NormalizedPayment> {
      const { version } = await this.activeCart('Unable to locate cart!');
      if (!amount) return notCarriedOut();

      const draft: Platform.MyPaymentDraft = { amountPlanned: toCents(amount) };
      // The payment has to exist before the cart can refer to it by its id. These are two
      // requests, and the cart's version was read before both.
      const payment = await this.shopper
        .post<Platform.MyPayment>('/me/payments', draft)
        .catch(failWith('TODO'));
      await this.update(
        { id: cartId, version },
        { action: 'addPayment', payment: { typeId: 'payment', id: payment.id } },
      ).catch(failWith('TODO'));
      return this.runMiddleware('addPayment', payment, Normalizers.payment(payment));
    }

    async updatePayment(
      _cartId: string,
      id: string,
      { amount }: PaymentInstrumentRequest,
    ): Promise<NormalizedPayment> {
      if (!amount) throw new Error('No payment updates provided');
      // A payment has a version of its own, separate from the cart's. It is read first and sent
      // back with the new amount.
      const url = path`/me/payments/${id}`;
      const payment = await this.shopper
        .get<Platform.MyPayment>(url)
        .then(({ version }) =>
          this.shopper.post<Platform.MyPayment>(url, {
            version,
            actions: [{ action: 'changeAmountPlanned', amount: toCents(amount) }],
          } satisfies Platform.MyPaymentUpdate),
        )
        .catch(failWith('An Error has occurred while updating the payment'));
      return this.runMiddleware('updatePayment', payment, Normalizers.payment(payment));
    }

    /** Orders the active cart. */
    async submitOrder(): Promise<OrderRecord> {
      // The cart's id and version are all that the draft holds. The version ties the order to the
      // cart as it was just read.
      const draft: Platform.MyOrderFromCartDraft = await this.activeCart('Missing id or version');
      const order = await this.shopper
        .post<Platform.Order>('/me/orders', draft)
        .catch(failWith('An error has occurred submitting the order'));
      // Runs the middleware of `fetchOrder`, so a new order is treated like one that is read
      // later.
      return this.runMiddleware('fetchOrder', order, Normalizers.order(this, order));
    }

    /**
     * Reads the cart through the middleware, which therefore has to keep `id` and `version`. Each
     * call is a fresh request, since every change raises the version. `failure` is the text for a
     * cart that lacks either field, not for a failed request.
     */
    private async activeCart(failure: string): Promise<CartVersion> {
      const { id, version } = await this.fetchCart();
      if (!id || !version) throw new Error(failure);
      return { id, version };
    }

    /**
     * Asks for the expanded discount codes as `fetchCart` does, so that a changed cart can be
     * normalized like a fetched one.
     */
    private update({ id, version }: CartVersion, ...actions: Platform.MyCartUpdateAction[]) {
      return this.shopper.post<Platform.Cart>(path`/me/carts/${id}`, { version, actions }, WITH_CODES);
    }

    /**
     * For changes without a text of their own: failures of the update reach the caller as they
     * are.
     */
    private async change(...actions: Platform.MyCartUpdateAction[]) {
      return this.finish(await this.update(await this.activeCart(NO_CART_TO_ADD_TO), ...actions));
    }

    private finish(cart: Platform.Cart) {
      return this.runMiddleware('fetchCart', cart, Normalizers.cart(this, cart));
    }
  };
