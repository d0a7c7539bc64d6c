/*
 * Sends an Android app to the background while a web page for payment or sign-in is open, and
 * checks that the page is still there afterwards. The shopper changes the icon beforehand or the
 * text size while away, then approves on the page and carries the flow to its end.
 */
import { expect, test } from '@playwright/test';
import { appLink } from '@/e2e/support/appLink';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { onPhone, signIn } from './onPhone';
import type { Phone } from './Phone';

const { member } = shopSamples;

async function changeIcon(phone: Phone) {
  await phone.press('tab', /^Account/);
  await phone.press('button', 'Choose app icon');
  await phone.press('button', 'App icon, White');
  await phone.press('button', 'Save preferences');
  await phone.press('button', 'Ok');
  await phone.press('button', 'Close modal');
}

// `before` runs ahead of the payment, `after` is what has changed on the phone by the return, and
// `icon` is what the last leave must show.
for (const { change, before, after, icon } of [
  { change: 'icon', before: changeIcon, after: undefined, icon: 'Saskin' },
  { change: 'text size', before: async () => undefined, after: { fontScale: 1.3 }, icon: undefined },
])
  test(
    `after a change of the ${change} on Android, the payment page is still there when the shopper is back from the bank`,
    onPhone({ bundle: 'android' }, async (phone, { shop }) => {
      await phone.find('tab', 'Account');
      await signIn(phone);
      await before(phone);
      shop.putInBasket(member.id, samples.polo.variantId);
      await phone.openLink(appLink('cart'));
      await phone.press('button', 'Checkout');
      await phone.press('button', 'PayPal');
      await phone.find('web page', /^Pay with/);

      await phone.leave();
      // A newly chosen icon mustn't take effect while the payment is open; it is expected only at
      // the second leave, after the order.
      expect(phone.icon).toBeUndefined();
      await phone.comeBack(after);
      await phone.approvePayment();
      await phone.press('button', 'Place Order');
      await phone.approvePayment();
      await phone.see(/Order Number/);

      await phone.leave();
      expect(phone.icon).toBe(icon);
    }),
  );

test(
  'a provider’s sign-in page on Android is still there when the shopper is back from their mail, with larger text',
  onPhone({ bundle: 'android' }, async (phone, { shop }) => {
    await phone.press('tab', 'Account');
    await phone.press('button', 'Sign in');
    await phone.press('button', 'Google');
    await phone.find('web page', 'Sign In');
    await phone.leave();
    await phone.comeBack({ fontScale: 1.3 });
    await phone.approveSignIn();
    // A Map keeps the order of insertion, so this is the token added last.
    expect([...shop.logins.accessTokens.values()].at(-1)?.customerId).toBeTruthy();
  }),
);
