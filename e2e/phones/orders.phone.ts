/*
 * Places orders on phones in the ways that a brand and a system offer, and checks them both in the
 * shop's records and on the screen. Members sign in once and then pay in one way after another,
 * with the bag filled anew for each. Whether a payment is chosen in the bag or at the end of
 * checkout decides how much of checkout is walked through before it. A guest's order, picked up in
 * a store, goes through the app from the product to the confirmation.
 */
import { expect, test } from '@playwright/test';
import { appLink } from '@/e2e/support/appLink';
import { billingTexts, guestEmail } from '@/e2e/support/checkout';
import { cardTexts } from '@/e2e/support/payment';
import { samples, sampleZipCodes } from '@/sandbox/catalogue/samples';
import type { Sandbox } from '@/sandbox/createSandbox';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { onPhone, signIn } from './onPhone';
import type { Phone } from './Phone';

const { member, giftCards } = shopSamples;
const { polo } = samples;

async function payWithPayPal(phone: Phone) {
  await phone.press('button', 'PayPal');
  await phone.approvePayment();
}

/**
 * Looks at the shop's latest charge, so it has to run before another payment begins. Without a
 * charge, the check of the method fails first, and no number is looked for.
 */
async function expectOrder(phone: Phone, shop: Sandbox['shop'], method: string) {
  await phone.wait(5000);
  const charge = shop.charges.at(-1);
  expect(charge?.method).toBe(method);
  await phone.see(new RegExp(`${charge?.orderNumber}`));
}

interface Payment {
  name: string;
  method: string;
  /** Chosen in the bag, before checkout. */
  isExpress?: boolean;
  /**
   * Starts where the ways to pay are on the screen, and has to go as far as placing the order.
   */
  pay(phone: Phone): Promise<void>;
}

const ON_EVERY_PHONE: Payment[] = [
  { name: 'PayPal', method: 'PayPal', pay: payWithPayPal },
  {
    name: 'PayPal from the bag',
    method: 'PayPal',
    isExpress: true,
    // PayPal is approved twice here: once to leave the bag, and again after the order is placed.
    async pay(phone) {
      await payWithPayPal(phone);
      await phone.press('button', 'Place Order');
      await phone.approvePayment();
    },
  },
  {
    name: 'Klarna',
    method: 'AdyenComponent',
    async pay(phone) {
      await phone.press('button', 'Klarna');
      await phone.approvePayment();
    },
  },
  {
    name: 'a gift card',
    method: 'GIFT_CERTIFICATE',
    async pay(phone) {
      await phone.press('button', 'Redeem gift card');
      await phone.fill({ 'GIFT CARD NUMBER': giftCards.large.number, PIN: giftCards.large.pin });
      await phone.press('button', 'Apply gift card');
      await phone.press('button', 'Place Order');
    },
  },
];

/**
 * Kept out of the shared list because the Android phone uses that list as it stands.
 */
const APPLE_PAY: Payment = {
  name: 'Apple Pay',
  method: 'DW_APPLE_PAY',
  async pay(phone) {
    await phone.press('button', 'Apple Pay');
    await phone.press('button', 'Pay with Face ID');
  },
};

/** The main brand offers Apple Pay only in the bag. */
const INSTALLATIONS = [
  { bundle: 'ios', brand: 'qm', payments: [...ON_EVERY_PHONE, { ...APPLE_PAY, isExpress: true }] },
  { bundle: 'android', brand: 'tamsel', payments: ON_EVERY_PHONE },
  { bundle: 'ios', brand: 'tamsel', payments: [APPLE_PAY] },
] as const;

// `payments` is split off, so that what goes to `onPhone` is just the bundle and the brand.
for (const { payments, ...installation } of INSTALLATIONS) {
  const names = payments.map(({ name }) => name).join(', ');
  test(
    `a member of ${installation.brand} pays by ${names} on the ${installation.bundle} bundle`,
    onPhone(installation, async (phone, { shop }) => {
      await signIn(phone);
      for (const { name, method, isExpress, pay } of payments) {
        await test.step(name, async () => {
          // Put in by way of the shop, not the app. Every payment needs a line of its own to buy,
          // since the orders are counted at the end.
          shop.putInBasket(member.id, polo.variantId);
          await phone.openLink(appLink('cart'));
          await phone.press('button', 'Checkout');
          // Checkout in the bag opens the ways to pay at once. Any other payment needs a second
          // Checkout button, then the address and the delivery, each with its own Save & Continue.
          if (!isExpress) {
            await phone.press('button', /^(Proceed to )?Checkout/);
            await phone.press('button', 'Save & Continue');
            await phone.press('radio', /^Delivery option - Standard/);
            await phone.press('button', 'Save & Continue');
          }
          await pay(phone);
          await expectOrder(phone, shop, method);
        });
      }
      // One order for each payment: five for qm on iOS, four for tamsel on Android and one for
      // tamsel on iOS. An order placed twice, or not at all, changes the count.
      expect(shop.orders).toHaveLength(payments.length);
    }),
  );
}

for (const installation of [
  { bundle: 'ios', brand: 'qm' },
  { bundle: 'android', brand: 'tamsel' },
] as const) {
  test(
    `a guest of ${installation.brand} picks an order up on the ${installation.bundle} bundle`,
    onPhone(installation, async (phone, { shop }) => {
      // No sign-in has waited for the app here, so the tab shows that it is up before the link is
      // opened.
      await phone.find('tab', 'Account');
      await phone.openLink(appLink(`product/${polo.id}`));
      await phone.press('radio', 'Color - Navy');
      await phone.press('radio', 'M');
      await phone.press('button', 'Find in store');
      await phone.fill({ 'Zip code': sampleZipCodes.withStores });
      await phone.press('button', 'Search');
      await phone.press('button', 'Pick up here');
      await phone.press('button', /view.*bag/i);
      await phone.press('button', 'Checkout');
      await phone.press('button', /^(Proceed to )?Checkout/);
      await phone.fill({ Email: guestEmail });
      // The same button ends both steps, and the names in the list just tell which steps they are.
      for (const _step of ['contact', 'delivery']) await phone.press('button', 'Save & Continue');
      await phone.fill({ ...cardTexts(), ...billingTexts });
      await phone.press('button', 'Place Order');

      await expectOrder(phone, shop, 'CREDIT_CARD');
      // The array has to match in length too, so this also rules out a second line. Other members
      // of the line are not compared.
      expect(shop.orders[0]?.basket.lines).toMatchObject([{ variantId: polo.variantId, pickUp: true }]);
    }),
  );
}
