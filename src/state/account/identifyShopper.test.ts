/*
 * Checks what the vendors' SDKs are told about who is shopping, from the calls that the recording
 * keeps. One test signs a member in and out and compares the last values given each time; the
 * other registers a new member and checks the order of the AppsFlyer calls.
 */
import { waitFor } from '@testing-library/react-native';
import { displayGladlyNotification, GLADLY_NOTIFICATION_ID } from '@/analytics/liveChat/gladlyNotifications';
import { Navigation } from '@/platform/navigation/Navigation';
import { vendorCalls } from '@/platform/vendors/recording';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { callsTo } from '@/testing/vendors';
import { createAccount } from './createAccount';
import { logout } from './logout';

/** What each call of an SDK was last given. */
const latest = () =>
  Object.fromEntries(vendorCalls().map(({ vendor, method, args }) => [`${vendor}.${method}`, args[0]]));

test('every vendor that is told who shops is told when that ends', async () => {
  const store = createTestStore();
  const { customerId, customerNumber, email } = await signInMember(store);
  // The chat may learn of the member after the sign-in has resolved, so this waits for it.
  await waitFor(() => expect(callsTo('chat').at(-1)).toContain(email));
  // Later calls overwrite earlier ones under the same key in `latest`, so only the last first
  // argument of each method counts.
  expect(latest()).toMatchObject({
    'braze.changeUser': customerNumber,
    'dynatrace.identifyUser': customerNumber,
    'appsFlyer.setCustomerUserId': customerId,
    'appsFlyer.setAdditionalData': { brazeCustomerId: customerNumber },
    'geofencing.setUserId': customerId,
    'geofencing.setMetadata': { brazeExternalId: customerNumber },
  });

  // Shown before the sign-out, so that the last check can prove that it goes with the member.
  displayGladlyNotification('Your order is on its way');
  await logout(store.dispatch);
  expect(callsTo('chat').at(-1)).toEqual(['logout']);
  // Braze may be given any other id, while the rest are given an empty or undefined one.
  expect(latest()).toMatchObject({
    'braze.changeUser': expect.not.stringMatching(`^${customerNumber}$`),
    'dynatrace.identifyUser': '',
    'appsFlyer.setCustomerUserId': '',
    'appsFlyer.setAdditionalData': { brazeCustomerId: undefined },
    'geofencing.setUserId': '',
    'geofencing.setMetadata': { brazeExternalId: undefined },
  });
  expect(Navigation.getProps(GLADLY_NOTIFICATION_ID)).toBeUndefined();
});

test('a registration is reported of the new member', async () => {
  const store = createTestStore();
  // The e-mail must be new to the shop: for an account that exists, createAccount only signs in
  // and logs no registration.
  const form = { ...shopSamples.member, email: 'new@example.com', firstName: 'Noor', lastName: 'Aziz' };
  const { customerId } = await createAccount(store.dispatch, form, { skipAdditionalData: true });

  const calls = callsTo('appsFlyer').filter(([method]) => /setCustomerUserId|logEvent/.test(String(method)));
  // The id has to come first, or the events would count for whoever was set before. The
  // registration comes last because createAccount logs it once the sign-in has ended. An
  // additional or repeated call fails the comparison too.
  expect(calls.map(([, what]) => what)).toEqual([customerId, 'af_login', 'af_complete_registration']);
});
