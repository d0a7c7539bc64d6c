/**
 * @brand tamsel
 */
import { aProduct } from '@/testing/records';
import { getCoreID } from './getCoreID';
import { getMobileSource } from './getMobileSource';
import { getProductPageGender, getProductStockMessage } from './productFacts';
import { customAdobeSerializeProduct } from './productsString';

// An undefined variable is dropped but an empty one is kept. Among events, the number 0 is dropped
// while the text '0' stays. Separators inside a value must not survive, since they would split the
// entry.
it.each([
  [{}, ';100;1;50'],
  [{ eVars: { eVar20: 'browse', eVar22: undefined, eVar25: '' } }, ';100;1;50;;eVar20=browse|eVar25='],
  [{ events: { event63: 0, event64: '0', event65: 50 } }, ';100;1;50;event64=0|event65=50'],
  [{ events: { event64: '5.00' }, eVars: { eVar20: 'x' } }, ';100;1;50;event64=5.00;eVar20=x'],
  [
    { eVars: { eVar22: 'Shirt, Slim; 2|3 Sleeve', eVar24: 'FP' } },
    ';100;1;50;;eVar22=Shirt Slim 2 3 Sleeve|eVar24=FP',
  ],
])('writes %j into the products string', (variables, entry) => {
  expect(customAdobeSerializeProduct({ identifier: '100', quantity: 1, price: '50', ...variables })).toBe(
    entry,
  );
});

it('reads stock and division of a set from its members', () => {
  // The set's own stock of 9 and its division 'Home' are there to be ignored: with just the empty
  // member it must read as out of stock.
  const empty = aProduct({ stockLevel: 0 });
  const set = { type: { set: true }, stockLevel: 9, c_TamselDivision: 'Home' };
  const stocked = aProduct({ ...set, setProducts: [empty, aProduct({ c_TamselDivision: 'Children' })] });

  expect([getProductStockMessage(stocked), getProductPageGender(stocked)]).toEqual(['IN_STOCK', 'kids']);
  expect(getProductStockMessage(aProduct({ ...set, setProducts: [empty] }))).toBe('OUT_OF_STOCK');
});

// Only the piece after the last slash counts. The pattern isn't anchored, so a query after the id
// is kept, while an id in an earlier piece is passed over.
it.each([
  ['core/0A1b2c3d-0000-4000-8000-00000000000f?x=1', '0A1b2c3d-0000-4000-8000-00000000000f?x=1'],
  ['0a1b2c3d-0000-4000-8000-00000000000f/men', 'own'],
  [undefined, 'own'],
])('takes the core id of a link to %s', (value, id) => {
  expect(getCoreID({ id: 'own', actions: { value } })).toBe(id);
});

it('marks the second brand’s development hits', () => {
  // Depends on the brand named at the top and on an environment name containing 'dev'.
  expect(getMobileSource()).toEqual({ mobileSource: 'dazedeved-dev' });
});
