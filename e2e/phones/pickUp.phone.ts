/*
 * Runs one guest checkout with store pickup for two pairings of bundle and brand. The steps depend
 * on one another: colour and size come before the store search, and a store is chosen before the
 * bag opens. At the end the order is checked on the screen and in the shop's own records.
 */
import { expect, test } from '@playwright/test';
import { appLink } from '@/e2e/support/appLink';
import { billingTexts, guestEmail } from '@/e2e/support/checkout';
import { cardTexts } from '@/e2e/support/payment';
import { samples, sampleZipCodes } from '@/sandbox/catalogue/samples';
import { onPhone } from './onPhone';

const { polo } = samples;

for (const installation of [
  { bundle: 'ios', brand: 'qm' },
  { bundle: 'android', brand: 'tamsel' },
] as const) {
  test(
    `a guest of ${installation.brand} picks an order up on the ${installation.bundle} bundle`,
    onPhone(installation, async (phone, { shop }) => {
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
      // The pattern is anchored at the start and leaves the first words optional, so it fits both
      // "Checkout" and "Proceed to Checkout".
      await phone.press('button', /^(Proceed to )?Checkout/);
      await phone.fill({ Email: guestEmail });
      // Contact and delivery end in a button of the same name, so it is pressed twice before the
      // card fields are filled.
      for (const _step of ['contact', 'delivery']) await phone.press('button', 'Save & Continue');
      await phone.fill({ ...cardTexts(), ...billingTexts });
      await phone.press('button', 'Place Order');

      await phone.see(/Order Number/);
      expect(shop.charges).toMatchObject([{ method: 'CREDIT_CARD' }]);
      expect(shop.orders[0]?.basket.lines).toMatchObject([
        { variantId: polo.variantId, storeId: expect.any(String) },
      ]);
    }),
  );
}
