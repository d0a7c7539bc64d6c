/*
 * Checks two readings of the plain bag: the eco-friendly flag and the total.
 */
import { CartNormalized } from './CartNormalized';

it('reads the eco-friendly flag of a shipment as text', () => {
  const { shipments } = CartNormalized.cart({
    basket_id: 'b1',
    shipments: [{ c_ecoFriendlyShipment: 'true' }, { c_ecoFriendlyShipment: 'false' }],
  });
  expect(shipments.map((shipment) => shipment.c_ecoFriendlyShipment)).toEqual([true, false]);
});

// With both totals present, the product total of 50 wins over the order total of 55.
it('totals a taxed basket by its products', () => {
  const basket = CartNormalized.cart({ basket_id: 'b1', order_total: 55, product_total: 50 });
  expect(basket.total?.value.toNumber()).toBe(50);
});
