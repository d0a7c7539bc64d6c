/*
 * Runs the reporters against the recorded Dynatrace calls. Each case must enter its action, report
 * just the listed values and leave the action again.
 */
import { aCart } from '@/testing/records';
import { callsTo } from '@/testing/vendors';
import { reportCartAction, reportLogin, reportPlpResultCount, reportSelectedDelivery } from './reporters';

/**
 * As text this is "Error: refused", which the rows with an error expect.
 */
const failure = new Error('refused');

// The first row passes an id and an error together, to show that the error is then dropped. Rows
// with an empty list still expect the action to be entered and left.
it.each<[string, () => void, unknown[][]]>([
  ['login', () => reportLogin('0001', failure), [['reportStringValue', 'customer_id', '0001']]],
  ['login', () => reportLogin(undefined, failure), [['reportError', 'login error', 'Error: refused']]],
  ['PLP view', () => reportPlpResultCount(0), []],
  ['search results', () => reportPlpResultCount(7, true), [['reportDoubleValue', 'search_results', 7]]],
  [
    'view cart',
    () => reportCartAction('V1', aCart(), true),
    [
      ['reportDoubleValue', 'cart_count', 1],
      ['reportDoubleValue', 'price', 30],
    ],
  ],
  [
    'add to cart',
    () => reportCartAction('V1', undefined, false, failure),
    [
      ['reportStringValue', 'product_sku', 'V1'],
      ['reportError', 'add to cart error', 'Error: refused'],
    ],
  ],
  [
    'delivery method',
    () => reportSelectedDelivery({ bopis: { bopis: true }, me: { name: 'Fast' } }),
    [['reportStringValue', 'delivery_method', 'BOPIS | Fast']],
  ],
  ['delivery method', () => reportSelectedDelivery({}), []],
])('enters "%s", reports and leaves (%#)', (action, report, values) => {
  report();
  // The rows leave out the action's name, which is put in second place here: 'price', 30 becomes
  // 'view cart', 'price', 30.
  expect(callsTo('dynatrace')).toEqual([
    ['enterAutoAction', action],
    ...values.map(([method, ...args]) => [method, action, ...args]),
    ['leaveAction', action],
  ]);
});
