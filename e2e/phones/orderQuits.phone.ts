/*
 * Quits the app at different moments of a payment, and checks that the shopper ends up with either
 * the order's number on the screen or the polo still in the bag. A round fills the bag if need be,
 * goes through checkout, pays, waits a while and quits. The rounds of a test share one shop and
 * one sign-in, so a round begins with whatever the one before it left behind.
 */
import { expect, test } from '@playwright/test';
import { appLink } from '@/e2e/support/appLink';
import { SECURITY_CODE } from '@/e2e/support/payment';
import { samples } from '@/sandbox/catalogue/samples';
import { seeded } from '@/sandbox/catalogue/seeded';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { onPhone, signIn } from './onPhone';
import type { Phone } from './Phone';

const { member } = shopSamples;

const QUITS = 6;

const WAYS: Record<string, (phone: Phone) => Promise<void>> = {
  async 'a card'(phone) {
    await phone.fill({ CVV: SECURITY_CODE });
    await phone.press('button', 'Place Order');
  },
  async PayPal(phone) {
    await phone.press('button', 'PayPal');
    await phone.approvePayment();
  },
};

// About as long as an order takes, at two seconds an answer.
for (const { bundle, brand, way, longest } of [
  { bundle: 'ios', brand: 'qm', way: 'a card', longest: 18_000 },
  { bundle: 'android', brand: 'tamsel', way: 'PayPal', longest: 9000 },
] as const)
  test(
    `whoever quits the app while paying ${brand} with ${way} has either the bag or the confirmation`,
    onPhone({ bundle, brand, answerDelay: 2000 }, async (launched, { shop }) => {
      let phone = launched;
      await phone.find('tab', 'Account');
      await signIn(phone);
      for (let quits = 0; quits < QUITS; quits++) {
        const { length: earlier } = shop.orders;
        // A round that ended without an order has left its polo in the bag. Another would spoil
        // the check below, which wants a quantity of exactly 1.
        if (!shop.readBasket(member.id)?.quantities[samples.polo.variantId])
          shop.putInBasket(member.id, samples.polo.variantId);
        await phone.openLink(appLink('cart'));
        await phone.find('button', 'Checkout');
        await phone.wait(10_000);
        await phone.openLink(appLink('cart/checkout'));
        await phone.wait(20_000);
        // The basket of an order that was not placed still has its address.
        if (!phone.words().includes('Edit shipping address')) await phone.press('button', 'Save & Continue');
        await phone.press('radio', /^Delivery option - Standard/);
        await phone.press('button', 'Save & Continue');
        await WAYS[way]?.(phone);
        // The seed is made of the brand and the round, "qm 0" to "qm 5", which lets the rounds of
        // one test quit at different moments.
        await phone.wait(seeded(`${brand} ${quits}`, longest));
        // Read before quitting, because a confirmation that was already on the screen need not
        // show again after the restart. The check accepts the number from either side.
        const before = phone.words();

        // Quitting gives back the phone to go on with, and the next round has to use that one too.
        phone = phone.quit();
        await phone.find('tab', 'Account');
        await phone.wait(40_000);
        // Orders are added at the end: with two of them before the round, slice(2) begins with the
        // third. If none came, `order` is undefined and the bag is checked instead.
        const [order] = shop.orders.slice(earlier);
        if (order) expect(before + phone.words()).toContain(order.number);
        else expect(shop.readBasket(member.id)?.quantities).toEqual({ [samples.polo.variantId]: 1 });
      }
    }),
  );
