/*
 * Checks that reports made together share one client and arrive in order, that an order without
 * lines is not sent, and that a failed creation of the client does not block later reports.
 */
import { sleep } from '@/foundation/utils/sleep';
import { device } from '@/platform/device/device';
import { aCart, anOrder, anOrderLine, aVariantProduct, usd } from '@/testing/records';
import { sentTo } from '@/testing/vendors';
import { MonetateSingleton } from './MonetateSingleton';

it('makes one client for reports that come together, and sends them in order', async () => {
  const monetate = new MonetateSingleton();
  monetate.reportAddCartRows(aCart());
  monetate.reportAddCartRows(aCart({ items: [] }));
  monetate.reportAddPurchaseRows(anOrder({ productItems: [] }));
  monetate.reportAddPurchaseRows(anOrder({ productItems: [anOrderLine({ totalPrice: usd(27) })] }), [
    aVariantProduct(),
  ]);
  // The reports return nothing to wait for, so this gives their promises time to finish.
  await sleep(0);

  // The purchase comes with product details, so its pid is the master's M1 while the sku stays V1.
  // Its value is the line's total, 27.
  const line = { currency: 'USD', quantity: 1, sku: 'V1' };
  expect(sentTo('monetate', 'createClient')).toHaveLength(1);
  expect(sentTo('monetate', 'report')).toMatchObject([
    ['ContextCart', { cartLines: [{ ...line, pid: 'V1', value: '30' }] }],
    ['ContextCart', { cartLines: [] }],
    ['ContextPurchase', { purchaseId: 'O1', purchaseLines: [{ ...line, pid: 'M1', value: '27' }] }],
  ]);
});

it('makes the client on a later report when the first attempt failed', async () => {
  // Fails once only, so the second report can make a client.
  jest.spyOn(device, 'getUniqueId').mockRejectedValueOnce(new Error('locked'));
  const monetate = new MonetateSingleton();
  monetate.reportAddCartRows(aCart());
  await sleep(0);
  monetate.reportAddCartRows(aCart());
  await sleep(0);

  // The report that met the failure is lost, not sent again later.
  expect(sentTo('monetate', 'report')).toHaveLength(1);
});
