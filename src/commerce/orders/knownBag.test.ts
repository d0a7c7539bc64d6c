/*
 * Checks that a shopper's own change to the bag is not reported back as news, while whatever else
 * changed with it is. Each row names the changed ids, the bag afterwards and the parts that should
 * remain as news.
 */
import type { CartItem, CartPromo } from '@/commerce/records/cart';
import { aCartLine } from '@/testing/records';
import { describeBag, findNews, withOwnChange } from './knownBag';

const shirt = aCartLine({ itemId: 'a', productId: 'shirt', quantity: 1, shipmentId: 'me' });
const cap = aCartLine({ itemId: 'b', productId: 'cap', quantity: 1, shipmentId: 'me' });
const boxes = aCartLine({ itemId: 'c', productId: 'box', quantity: 1, isGiftWrapProduct: true });
/**
 * Turns a line into a pick-up at the given store, sharing one shipment id with other pick-ups.
 */
const at = (line: CartItem, store: string): CartItem => ({
  ...line,
  bopis: true,
  c_fromStoreId: store,
  shipmentId: 'bopis',
});
const code: CartPromo = { id: 'p', code: 'TEN', valid: true };

const bag = (items: CartItem[], promos: CartPromo[] = []) => ({ items, promos });
/**
 * Every row starts from this bag: a shirt to pick up in soho, a cap to be delivered and one valid
 * code.
 */
const before = bag([at(shirt, 'soho'), cap], [code]);

it.each([
  ['a line', ['b'], bag([at(shirt, 'soho'), { ...cap, quantity: 2 }], [code]), []],
  [
    'a line, with its gift box',
    ['b'],
    bag([at(shirt, 'soho'), { ...cap, c_hasGiftBox: true }, boxes], [code]),
    [],
  ],
  ['a line, for another variant', ['b'], bag([at(shirt, 'soho'), { ...cap, productId: 'hat' }], [code]), []],
  [
    'a line, beside an added one',
    ['b'],
    bag([at(shirt, 'soho'), aCartLine({ productId: 'hat' })], [code]),
    ['items'],
  ],
  [
    'a line, beside a lapsed code',
    ['b'],
    bag([at(shirt, 'soho')], [{ ...code, valid: false }]),
    ['promoCodes'],
  ],
  ['a code, as it was typed', ['ten'], bag(before.items), []],
  ['the pick-ups’ store', ['bopis'], bag([at(shirt, 'chelsea'), cap], [code]), []],
  ['a delivered line, beside another store', ['b'], bag([at(shirt, 'chelsea')], [code]), ['store']],
  ['a pick-up that is delivered now', ['a', 'bopis'], bag([shirt, cap], [code]), []],
])('after an own change of %s, only the rest is news', (_, ids, after, news) => {
  // The bag is passed both before and after the change, because an id can stand for different
  // things in each. In the variant row, "b" is the cap before and the hat after, and both count as
  // the shopper's own.
  const known = withOwnChange(describeBag(before), ids, before, after);
  expect(findNews(known, after)).toEqual(news);
});
