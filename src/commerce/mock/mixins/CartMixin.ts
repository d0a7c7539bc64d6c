/*
 * Adds a cart and checkout to the catalogue, all held in memory. Methods change the one current
 * `Cart` and mostly answer with its serialized form, so a caller gets fresh amounts after each
 * step. Submitting turns the cart into an order, stores it in `orders` and starts a new cart. Some
 * steps need an earlier one: a shipping method can be set only once there is a shipping address.
 */
import { Cart } from '@/commerce/mock/Cart';
import { findProduct } from '@/commerce/mock/fixtures/catalogue';
import {
  DefaultShippingMethod,
  PaymentMethods,
  Promos,
  ShippingMethods,
} from '@/commerce/mock/fixtures/checkout';
import { addressFromRequest, paymentFromRequest } from '@/commerce/mock/fromRequest';
import type { NormalizedAddress } from '@/commerce/records/address';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { OrderRecord, PlacedOrder } from '@/commerce/records/order';
import type { ApplicablePayment, PaymentInstrumentRequest } from '@/commerce/records/payment';
import type { ShippingMethodResponse } from '@/commerce/records/shipment';
import { DeliveryOption } from '@/commerce/records/store';
import type { BillingAddressOptions, ShipmentAddressOptions } from '@/commerce/types';
import type { ProductCatalogMixin } from './ProductCatalogMixin';

const PAYMENT_ID = 'my-payment';
/**
 * Fallback fields for an order that is updated without having been stored before.
 */
const EMPTY_ORDER = { customerName: '', productItems: [], payments: [], shipments: [] };

/**
 * Replaces the shipment but carries over the shipping method already chosen. The default method
 * applies only to the first shipment.
 */
function shipTo(cart: Cart, id: string, address: NormalizedAddress): void {
  const shippingMethod = cart.shipment?.shippingMethod ?? DefaultShippingMethod;
  cart.shipment = { id, address, shippingMethod, gift: false };
}

export function CartMixin(Parent: ReturnType<typeof ProductCatalogMixin>) {
  return class extends Parent {
    /**
     * Replaced as a whole on submit and destroy, so read `this.cart` afresh and do not hold on to
     * it across calls.
     */
    cart = new Cart();
    readonly orders = new Map<string, OrderRecord>();

    async fetchCart(): Promise<NormalizedCart> {
      return this.cart.serialize();
    }

    async addToCart(productId: string, quantity?: number): Promise<NormalizedCart> {
      if (!findProduct(productId)) throw new Error(`${productId} is not a valid product`);
      const { itemStore } = this.cart;
      // Adds to what is already there. A missing quantity and 0 both count as 1: with 1 in the
      // cart, adding 2 stores 3.
      itemStore.set(productId, (itemStore.get(productId) ?? 0) + (quantity || 1));
      return this.fetchCart();
    }

    async updateCartItemQty(itemId: string, quantity: number): Promise<NormalizedCart> {
      // Zero removes the item, so no line with quantity 0 is left. Other quantities replace the
      // old one and are not added to it.
      if (quantity === 0) return this.removeCartItem(itemId);
      this.cart.itemStore.set(itemId, quantity);
      return this.fetchCart();
    }

    async removeCartItem(itemId: string): Promise<NormalizedCart> {
      this.cart.itemStore.delete(itemId);
      return this.fetchCart();
    }

    async setCustomerInfo({ email = '' }: { email?: string }): Promise<NormalizedCart> {
      this.cart.customerInfo = { firstName: 'test', lastName: 'test', email, login: email };
      return this.fetchCart();
    }

    async setBillingAddress(options: BillingAddressOptions): Promise<NormalizedCart> {
      // Throws when the address is missing, before the cart is changed.
      const address = addressFromRequest(options.address);
      this.cart.billingAddress = address;
      // An existing shipment keeps its id. `DeliveryOption.Home` is used only when there is none
      // yet.
      if (options.useAsShipping) shipTo(this.cart, this.cart.shipment?.id ?? DeliveryOption.Home, address);
      return this.fetchCart();
    }

    async setShipmentAddress(options: ShipmentAddressOptions): Promise<NormalizedCart> {
      const address = addressFromRequest(options.address);
      shipTo(this.cart, options.shipmentId, address);
      if (options.useAsBilling) this.cart.billingAddress = address;
      return this.fetchCart();
    }

    async setShipmentMethod({ methodId }: { methodId: string }): Promise<NormalizedCart> {
      const { shipment } = this.cart;
      if (!shipment) throw new Error('You must set a shipping address before setting a shipping method');
      const shippingMethod = ShippingMethods.find(({ id }) => id === methodId);
      if (!shippingMethod) throw new Error('Invalid shipping method id');
      // A copy with the new method, so the address and id of the shipment are kept.
      this.cart.shipment = { ...shipment, shippingMethod };
      return this.fetchCart();
    }

    async fetchShippingMethods(): Promise<ShippingMethodResponse> {
      return { defaultMethodId: DefaultShippingMethod.id, shippingMethods: ShippingMethods };
    }

    async fetchPaymentMethods(): Promise<ApplicablePayment[]> {
      return PaymentMethods;
    }

    async addPayment(
      _cartId: string | undefined,
      payment: PaymentInstrumentRequest,
    ): Promise<NormalizedCart> {
      // The stored payment has only the last four digits of a card number. `PAYMENT_ID` applies
      // when the request has no id.
      this.cart.payment = paymentFromRequest(payment, PAYMENT_ID);
      return this.fetchCart();
    }

    updatePayment(
      cartId: string | undefined,
      _paymentId: string,
      payment: PaymentInstrumentRequest,
    ): Promise<NormalizedCart> {
      // An amount in the request is overridden by the cart's total at this moment, which is
      // undefined while there is no shipment.
      return this.addPayment(cartId, { ...payment, amount: this.cart.serialize().total });
    }

    async applyPromo(code: string): Promise<NormalizedCart> {
      // The code must match exactly, including case. A promo that is listed but not valid fails in
      // the same way as an unknown one.
      const promo = Promos.find((entry) => entry.code === code);
      if (!promo?.valid) throw new Error('Invalid promo code');
      // Comparing by identity works because the cart holds the very objects from `Promos`.
      if (this.cart.promos.includes(promo)) throw new Error('Promo already applied');
      this.cart.promos = [...this.cart.promos, promo];
      return this.fetchCart();
    }

    async removePromo(promoId: string): Promise<NormalizedCart> {
      // Goes by the promo's id, which can differ from the code it was applied with: `SAVE` has the
      // id `save`.
      this.cart.promos = this.cart.promos.filter(({ id }) => id !== promoId);
      return this.fetchCart();
    }

    async updateGiftOptions(): Promise<NormalizedCart> {
      throw new Error('Gifts are not supported');
    }

    async destroyCart(): Promise<undefined> {
      this.cart = new Cart();
    }

    async submitOrder(): Promise<PlacedOrder> {
      // Throws when something required is missing. That has to happen before the next two lines,
      // so a refused order is not stored and the cart stays as it was.
      const order = this.cart.toOrder(new Date());
      this.orders.set(order.orderId, order);
      this.cart = new Cart();
      return order;
    }

    async updateOrder(changes: Partial<OrderRecord> & { orderId: string }): Promise<OrderRecord> {
      // Later spreads win: the changes go over the stored order, and that over the empty defaults.
      // An unknown id therefore creates a record instead of failing.
      const order = { ...EMPTY_ORDER, ...this.orders.get(changes.orderId), ...changes };
      this.orders.set(order.orderId, order);
      return order;
    }

    async updateOrderPayment(
      orderId: string,
      _paymentId: string,
      payment: PaymentInstrumentRequest = {},
    ): Promise<OrderRecord> {
      // Checked here because `updateOrder` would create the missing order. The new payment
      // replaces the order's whole list of payments.
      if (!this.orders.has(orderId)) throw new Error('Order ID not found');
      return this.updateOrder({ orderId, payments: [paymentFromRequest(payment, PAYMENT_ID)] });
    }
  };
}
