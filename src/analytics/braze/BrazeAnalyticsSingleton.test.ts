/*
 * Checks which calls reach the Braze SDK as the reporter goes through sign-ins, profile edits, new
 * accounts and shopping. The store handed to it is a closure over `account`, so assigning that
 * variable acts as a change of the signed-in member. Shopping tests fill the bag through the
 * commerce data source and then compare the recorded calls. The tables at the end check price
 * texts and gender letters without the reporter.
 */
import { waitFor } from '@testing-library/react-native';
import { commerceReports } from '@/analytics/commerceReports';
import { commerceDataSource } from '@/commerce/dataSource';
import type { CustomerAccount } from '@/commerce/records/customer';
import { samples } from '@/sandbox/catalogue/samples';
import type { AppState } from '@/state/types';
import { anAccount, usd } from '@/testing/records';
import { callsTo, sentTo } from '@/testing/vendors';
import { convertToBrazeGenders } from './accountAttributes';
import { BrazeAnalyticsSingleton } from './BrazeAnalyticsSingleton';
import { getUnitPriceText } from './productProperties';

/**
 * Undefined means that nobody is signed in.
 */
let account: CustomerAccount | undefined;
let braze: BrazeAnalyticsSingleton;

beforeEach(() => {
  account = undefined;
  // A new instance carries over neither an edit that was begun nor a new account that still waits
  // for its sign-in.
  braze = BrazeAnalyticsSingleton.createInstance();
  BrazeAnalyticsSingleton.saveStoreReference(
    () => ({ account: { data: { loading: false, value: account } } }) as AppState,
  );
});

describe('the profile', () => {
  it('is described to the SDK without subscribing the member', () => {
    // With nobody in the store, the login event goes out alone.
    braze.logLogin();
    account = anAccount({ c_month: '7', c_day: '14', gender: 2, phone_mobile: '2125550100' });
    braze.uploadBrazeUserData();

    expect(callsTo('braze')).toEqual([
      ['logCustomEvent', 'Account Login'],
      ['setCustomUserAttribute', 'customer_no', '0001'],
      ['setCustomUserAttribute', 'external_id', '0001'],
      ['setFirstName', 'Ada'],
      ['setLastName', 'Byron'],
      ['setEmail', 'ada@example.com'],
      ['setDateOfBirth', 1970, 7, 14],
      ['setGender', 'f'],
      ['setPhoneNumber', '2125550100'],
      ['setCustomUserAttribute', 'employee', false],
    ]);
  });

  it('reports only what an edit changed', () => {
    account = anAccount({ c_month: 7, c_day: 14 });
    // No edit has been started, so there is nothing to compare with and no call is made.
    braze.editAccountFinish();
    braze.editAccountStart();
    // The month and day are gone, which clears the date of birth. `c_mystore` is not among the
    // compared fields, so it appears in no call.
    account = anAccount({ lastName: 'King', phone_mobile: '2125550100', c_mystore: '12' });
    braze.editAccountFinish();

    expect(callsTo('braze')).toEqual([
      ['setLastName', 'King'],
      ['unsetCustomUserAttribute', 'Date of Birth'],
      ['setPhoneNumber', '2125550100'],
      ['logCustomEvent', 'Account Edit', { last_name: 'King', phone: '2125550100' }],
    ]);
  });

  it('stays as it is when the member signs out before a report', () => {
    account = anAccount({ c_month: 7, c_day: 14 });
    braze.editAccountStart();
    account = undefined;
    // The customer number no longer matches the one from the start of the edit. Comparing anyway
    // would report the missing fields as changes.
    braze.editAccountFinish();
    braze.uploadBrazeUserData();

    expect(callsTo('braze')).toEqual([]);
  });

  it('of a new account is reported once, at its own sign-in, and subscribed as its owner chose', () => {
    for (const [customerNumber, subscribes] of [
      ['0002', true],
      ['0003', false],
    ] as const) {
      braze.logCreateAccount(customerNumber, subscribes);
      // The first sign-in is another member's and must not use up the waiting account, the second
      // reports it, and the third finds it already cleared.
      for (const signedIn of ['0001', customerNumber, customerNumber]) {
        account = anAccount({ customerNumber: signedIn });
        braze.logLogin();
      }
    }

    const reports = callsTo('braze').filter(([, name]) => name !== 'Account Login');
    // Declining sends no subscription call at all, so '0003' has just its create event.
    expect(reports).toMatchObject([
      ['setEmailNotificationSubscriptionType', 'subscribed'],
      ['setCustomUserAttribute', 'email_subscribe', true],
      ['logCustomEvent', 'Account Create', { external_id: '0002' }],
      ['logCustomEvent', 'Account Create', { external_id: '0003' }],
    ]);
  });
});

describe('shopping events', () => {
  const { variantId, id, name } = samples.polo;
  const polo = { MFG: id, Variant: variantId, 'Product Name': name };

  it('describe the product that was added to the bag', async () => {
    account = anAccount();
    await braze.addToCart(variantId, await commerceDataSource.addLines([{ productId: variantId }]));

    expect(sentTo('braze', 'logCustomEvent')).toMatchObject([
      [
        'Add to Cart',
        {
          ...polo,
          'SFCC Customer Number': '0001',
          'URLs - alternate10 + lifestyle image': expect.stringContaining('/images/'),
        },
      ],
    ]);
  });

  it('report a purchase from the bag as it was ordered', async () => {
    await commerceReports.orderPlaced(
      await commerceDataSource.addLines([{ productId: variantId, quantity: 2 }]),
    );
    expect(sentTo('braze', 'logCustomEvent')).toMatchObject([['Makes Purchase', polo]]);
    // `makesPurchase` does not wait for its line reports, so this call may come after the order
    // event.
    await waitFor(() =>
      expect(sentTo('braze', 'logPurchase')).toMatchObject([[variantId, '110.00', 'USD', 2, polo]]),
    );
  });
});

// 0.05 over 2 is 0.025, which rounds half up to 0.03. Without a price, a single unit keeps the
// bare '.00', while two go through the division and come out as '0.00'.
it.each([
  [1234.5, 1, '1234.50'],
  [150, 4, '37.50'],
  [0.05, 2, '0.03'],
  [undefined, 1, '.00'],
  [undefined, 2, '0.00'],
])('prices a line of %p over %i as %s', (amount, quantity, text) => {
  expect(getUnitPriceText({ brazePrice: amount === undefined ? undefined : usd(amount), quantity })).toBe(
    text,
  );
});

it('turns gender codes into letters', () => {
  // The text '2' is read like the number. 4, 8 and undefined have no entry and end as 'o'.
  expect([0, 1, '2', 3, 4, 5, 8, undefined].map(convertToBrazeGenders).join('')).toBe('umfuonoo');
});
