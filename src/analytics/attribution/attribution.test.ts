/**
 * @os android
 */
import { sleep } from '@/foundation/utils/sleep';
import { env } from '@/framework/env/env';
import { stageVendorAnswer, vendorCalls } from '@/platform/vendors/recording';
import { aCart, aCartLine, anOrder, anOrderLine, aVariantProduct } from '@/testing/records';
import { callsTo, sentTo } from '@/testing/vendors';
import { afLogCheckoutInitiated, afLogLogin, afLogPLPView, afLogPurchase } from './AfLogEvents';
import { initAppsFlyer, setAppsFlyerUserID } from './initAppsFlyer';

// Puts back the features that one test replaces on the shared `env.app`; they would otherwise stay
// empty for the test after it.
afterEach(() => jest.restoreAllMocks());

it('starts the SDK first and hands over the slower identities when they arrive', async () => {
  stageVendorAnswer('adobe.identity', 'getExperienceCloudId', 'ecid');
  // The failed reading is recorded and an empty token is sent instead, which is the last call
  // expected below.
  stageVendorAnswer('firebaseMessaging', 'getToken', new Error('no push service'));
  initAppsFlyer('0001');
  // Lets the pending promises settle: the partner data and the token follow an await, so they
  // arrive after `initSdk`.
  await sleep(0);

  expect(callsTo('appsFlyer')).toEqual([
    ['setAdditionalData', { brazeCustomerId: '0001' }],
    ['setOneLinkCustomDomains', env.app.appsflyer?.associatedDomains],
    ['initSdk', env.app.appsflyer?.config],
    ['setPartnerData', 'aep_int', { puid: 'ecid' }],
    ['setAdditionalData', { brazeCustomerId: '0001', marketingCloudID: 'ecid' }],
    ['updateServerUninstallToken', ''],
  ]);
});

it('calls no SDK with the feature off', async () => {
  jest.replaceProperty(env.app, 'features', {});
  initAppsFlyer('0001');
  setAppsFlyerUserID('C1');
  afLogLogin();
  // Waits here too, so that a call made late by a hand-over would also be seen.
  await sleep(0);
  expect(vendorCalls()).toEqual([]);
});

it('keeps one entry for each line in its lists, and counts lines as a purchase’s quantity', () => {
  const productDetails = [aVariantProduct()];
  afLogPLPView([], 'men');
  // The details hold no match for 'V9', so its id entry stays empty and the list reads ',M1'.
  afLogCheckoutInitiated(
    aCart({ items: [aCartLine({ productId: 'V9', title: 'Cap' }), aCartLine()], productDetails }),
  );
  // Three units on a single line are reported as a quantity of 1.
  afLogPurchase(anOrder({ productItems: [anOrderLine({ quantity: 3 })] }), productDetails);

  expect(sentTo('appsFlyer', 'logEvent')).toMatchObject([
    ['af_list_view', { af_content_type: ':men' }],
    ['af_initiated_checkout', { af_content: 'Cap,Knit Shirt', af_content_id: ',M1', af_price: '30' }],
    ['af_purchase', { af_order_id: 'O1', af_revenue: '30', af_content_id: 'M1', af_quantity: 1 }],
  ]);
});
