/*
 * Covers the rules for offering Klarna, the text of an instalment and the card logos. The Klarna
 * tables start from one bag that passes, a single shirt with a total of 100, and override one
 * member per case, so a refusal can be traced to that member.
 */
import type { NormalizedCart } from '@/commerce/records/cart';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { newYorkAddress } from '@/testing/commerce';
import { aCart, aCartLine, aVariantProduct, usd } from '@/testing/records';
import { getCreditCardImageSource } from './getCreditCardImageSource';
import { checkAvailabilityKlarnaPayment, getKlarnaEstimatedPrice } from './klarna';

const shirt = aVariantProduct();
/**
 * The bounds are strings and the state is in lower case, so the cases also exercise the numeric
 * comparison and the matching of states regardless of case.
 */
const settings = { threshold: [{ payNowMin: '35', payNowMax: '1000' }], notAllowedStates: ['pr'] };
/**
 * The overrides are spread last, so an explicit undefined replaces the default given here.
 */
const bag = (members?: Partial<NormalizedCart>) =>
  aCart({ items: [aCartLine()], productDetails: [shirt], total: usd(100), ...members });

it.each<[string, Partial<NormalizedCart>, boolean]>([
  ['under the minimum', { total: usd(34.99) }, false],
  ['at the minimum', { total: usd(35) }, true],
  ['at the maximum', { total: usd(1000) }, true],
  ['over the maximum', { total: usd(1000.01) }, false],
  ['without a total', { total: undefined }, false],
  ['without its products', { productDetails: undefined }, false],
  ['with an e-gift card', { items: [aCartLine({ c_isVirtualGiftCard: true })] }, false],
  ['with an excluded product', { productDetails: [{ ...shirt, c_isNoKlarnaOnSiteMessaging: true }] }, false],
])('Klarna for a bag %s', (_, members, isOffered) => {
  expect(checkAvailabilityKlarnaPayment(true, settings, bag(members))).toBe(isOffered);
});

it('needs the switch, and no bounds', () => {
  expect(checkAvailabilityKlarnaPayment(false, settings, bag())).toBe(false);
  // A total of 1 would fail the minimum of 35 above; it passes here because there are no settings,
  // and the state check has no list to refuse by.
  expect(checkAvailabilityKlarnaPayment(true, undefined, bag({ total: usd(1) }), true)).toBe(true);
});

// The address is in PR each time. Ground is refused only while states are checked, and
// BOPIS_Method must pass even then, so the address of such a shipment must not count.
it.each([
  ['Ground', true, false],
  ['Ground', false, true],
  ['BOPIS_Method', true, true],
])('Klarna to an excluded state by %s, checking states: %p', (method, checkStates, isOffered) => {
  const shipment = {
    id: 'me',
    address: { ...newYorkAddress, stateCode: 'PR' },
    shippingMethod: { id: method, name: method },
    gift: false,
    isShipToStore: false,
    c_ecoFriendlyShipment: false,
  };
  expect(checkAvailabilityKlarnaPayment(true, settings, bag({ shipments: [shipment] }), checkStates)).toBe(
    isOffered,
  );
});

it('shows a quarter of an amount, and nothing for anything else', () => {
  // A quarter of 100.01 is 25.0025, shown as $25.00. The value without a currency code must still
  // come out in dollars.
  const amounts = [usd(100.01), { value: '50' }, { value: 'free' }, {}, undefined];
  expect(amounts.map(getKlarnaEstimatedPrice)).toEqual(['$25.00', '$12.50', '', '', '']);
});

it('has a logo for known card networks only', () => {
  expect(getCreditCardImageSource('Master')).toBe(assetsImages.masterCard);
  expect(getCreditCardImageSource('JCB')).toBeUndefined();
});
