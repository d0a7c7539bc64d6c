/*
 * Serves the checkout steps of one basket: email, addresses, delivery, store pick-up and payments.
 * Handlers that change something validate the body before they enter changeBasket, and do the rest
 * in its callback, where they have the basket. Steps build on each other, as the methods on offer
 * depend on the basket's address. A fault thrown by a helper such as requireById or shipTo ends
 * the step before the assignment that it guards.
 */
import { type Context, Hono } from 'hono';
import { boolean, object, string } from 'yup';
import { addPayment, updatePayment } from '@/sandbox/payments/basketPayments';
import { assertPickUpStore, removeLine } from '@/sandbox/shop/baskets/lines';
import { priceBasket } from '@/sandbox/shop/baskets/priceBasket';
import { applicableShippingMethods, PICK_UP_METHOD_ID } from '@/sandbox/shop/baskets/shippingMethods';
import type { Address, Basket, Shop } from '@/sandbox/shop/types';
import { requireBasket } from '@/sandbox/shopApi/access';
import { changeBasket } from '@/sandbox/shopApi/changeBasket';
import { shippingMethodsDocument } from '@/sandbox/shopApi/documents/shipmentDocuments';
import { Fault } from '@/sandbox/shopApi/Fault';
import { onPut, readBody, requireById } from '@/sandbox/shopApi/requests';
import { addressIn, addressSchema, assertShippable, paymentSchema } from '@/sandbox/shopApi/schemas';

const PICK_UP_SHIPMENT = 'bopis';

/**
 * Just c_fromStoreId is used afterwards; the other members are checked so that no other shipment
 * or method can be asked for here.
 */
const pickUpShipmentSchema = object({
  shipment_id: string().oneOf([PICK_UP_SHIPMENT]).required(),
  shipping_method: object({ id: string().oneOf([PICK_UP_METHOD_ID]) }).optional(),
  c_fromStoreId: string().required(),
});

/**
 * Any value other than 'true' counts as not set, including '1' and an empty one.
 */
const isSet = (c: Context, parameter: string) => c.req.query(parameter) === 'true';

/** The address of the body, unless the query names one from the member's address book. */
function chosenAddress(shop: Shop, c: Context, basket: Basket, sent: Address) {
  // The id is looked up in the book of the basket's owner. A guest has no book, so naming an
  // address gives a 404 instead of falling back to the body. The result is the saved address
  // object itself and not a copy.
  const id = c.req.query('customer_address_id');
  if (id === undefined) return sent;
  return requireById(shop.members.get(basket.customerId)?.addresses ?? [], id, 'Address').address;
}

function requirePickUpShipment({ pickUpStoreId }: Basket) {
  if (!pickUpStoreId)
    throw new Fault(404, 'ShipmentNotFoundException', `'${PICK_UP_SHIPMENT}' was not found.`);
}

/**
 * Both ways of setting a shipping address come through here, so an address that cannot be shipped
 * to is refused before it is stored.
 */
function shipTo(basket: Basket, address: Address) {
  assertShippable(address);
  basket.shippingAddress = address;
}

/** A basket has the home shipment "me" and at most one more, "bopis", for store pick-up. */
export function checkoutRoutes(shop: Shop) {
  const routes = new Hono();

  onPut(routes, '/customer', async (c) => {
    const { email } = await readBody(c, object({ email: string().email().required() }));
    return changeBasket(shop, c, (basket) => {
      basket.email = email;
    });
  });

  onPut(routes, '/billing_address', async (c) => {
    const sent = addressIn(await readBody(c, addressSchema));
    return changeBasket(shop, c, (basket) => {
      basket.billingAddress = chosenAddress(shop, c, basket, sent);
      // A billing address has to be shippable only when the order is to go there as well.
      if (isSet(c, 'use_as_shipping')) shipTo(basket, basket.billingAddress);
    });
  });

  onPut(routes, '/shipments/me/shipping_address', async (c) => {
    const body = await readBody(c, addressSchema);
    return changeBasket(shop, c, (basket) => {
      shipTo(basket, chosenAddress(shop, c, basket, addressIn(body)));
      // Both members then hold the same object, so a later change has to replace an address and
      // not edit it in place.
      if (isSet(c, 'use_as_billing')) basket.billingAddress = basket.shippingAddress;
      // The email sent with the address fills a gap, and never replaces one that the basket
      // already has.
      basket.email ??= body.c_shippingEmailAddress;
    });
  });

  routes.get('/shipments/me/shipping_methods', (c) => {
    const basket = requireBasket(shop, c);
    // The basket is priced first because the list needs the product total for the courier's limit
    // and must know whether standard delivery is free.
    return c.json(shippingMethodsDocument(basket, priceBasket(shop, basket)));
  });

  onPut(routes, '/shipments/me/shipping_method', async (c) => {
    const { id } = await readBody(c, object({ id: string().required() }));
    return changeBasket(shop, c, (basket) => {
      // The id is sought among the methods that apply to this basket now, so an existing method
      // that does not serve its address gives a 404 too.
      basket.shippingMethodId = requireById(applicableShippingMethods(basket), id, 'ShippingMethod').id;
      // This is set anew with each choice of method: a request without the header withdraws an
      // earlier consent.
      basket.smsUpdates = c.req.header('x-sameday-smsoptin') === 'true';
    });
  });

  routes.patch('/shipments/me', async (c) => {
    const body = await readBody(c, object({ c_ecoFriendlyShipment: boolean() }));
    return changeBasket(shop, c, (basket) => {
      // A body without the member leaves the choice as it was, while false switches it off.
      basket.reducedPackaging = body.c_ecoFriendlyShipment ?? basket.reducedPackaging;
    });
  });

  // The home shipment cannot go away as such. Deleting it clears the address and method, and the
  // lines stay in the basket.
  routes.delete('/shipments/me', (c) =>
    changeBasket(shop, c, (basket) => {
      basket.shippingAddress = undefined;
      basket.shippingMethodId = undefined;
    }),
  );

  // POST and PATCH differ only in the test they pass in: one needs the shipment to be absent, the
  // other needs it to exist. That test runs before the store is checked, so a misplaced request is
  // reported as such even if its store is also wrong.
  const setPickUpShipment = async (c: Context, assertPossible: (basket: Basket) => void) => {
    const { c_fromStoreId: storeId } = await readBody(c, pickUpShipmentSchema);
    return changeBasket(shop, c, (basket) => {
      assertPossible(basket);
      assertPickUpStore(storeId);
      basket.pickUpStoreId = storeId;
    });
  };
  routes.post('/shipments', (c) =>
    setPickUpShipment(c, ({ pickUpStoreId }) => {
      if (pickUpStoreId)
        throw new Fault(400, 'ShipmentAlreadyExistsException', `'${PICK_UP_SHIPMENT}' exists already.`);
    }),
  );
  routes.patch(`/shipments/${PICK_UP_SHIPMENT}`, (c) => setPickUpShipment(c, requirePickUpShipment));

  // A shipment takes its lines with it.
  routes.delete(`/shipments/${PICK_UP_SHIPMENT}`, (c) =>
    changeBasket(shop, c, (basket) => {
      requirePickUpShipment(basket);
      // The filter makes a new array, so removeLine can change the basket's lines without
      // upsetting the loop. Lines without a store belong to the home shipment and stay.
      for (const line of basket.lines.filter(({ storeId }) => storeId)) removeLine(basket, line);
      basket.pickUpStoreId = undefined;
    }),
  );

  // Payments are looked up in this basket alone, so the id of a payment in another basket gives a
  // 404.
  const paymentOf = (c: Context, basket: Basket) =>
    requireById(basket.payments, c.req.param('paymentId'), 'PaymentInstrument');

  routes.post('/payment_instruments', async (c) => {
    const body = await readBody(c, paymentSchema);
    return changeBasket(shop, c, (basket) => addPayment(shop, basket, body, isSet(c, 'isFromCart')));
  });

  routes.patch('/payment_instruments/:paymentId', async (c) => {
    const body = await readBody(c, paymentSchema);
    return changeBasket(shop, c, (basket) => updatePayment(shop, basket, paymentOf(c, basket), body));
  });

  routes.delete('/payment_instruments/:paymentId', (c) =>
    changeBasket(shop, c, (basket) => {
      const payment = paymentOf(c, basket);
      basket.payments = basket.payments.filter((each) => each !== payment);
    }),
  );

  return routes;
}
