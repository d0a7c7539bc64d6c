/*
 * Buys a polo by card as a guest, by way of the shop's categories, on several bundles, brands,
 * widths and text sizes. The product has to be in the bag before payByCard starts, since that
 * begins at the button that leads there. The shop's single charge then supplies the order number
 * and amount expected on the screen.
 */
import { expect, test } from '@playwright/test';
import { cardTexts } from '@/e2e/support/payment';
import { samples } from '@/sandbox/catalogue/samples';
import { onPhone } from './onPhone';
import type { Installation, Phone } from './Phone';

/**
 * The brands nest their categories differently, so each has its own list of buttons, pressed in
 * order.
 */
const WAY_TO_POLOS = { qm: ['Men', 'Clothing', 'Polo Shirts'], tamsel: ['Men', 'Polo Shirts'] };

async function addPoloToBag(phone: Phone, brand: keyof typeof WAY_TO_POLOS) {
  await phone.press('tab', 'Shop');
  for (const category of WAY_TO_POLOS[brand]) {
    await phone.press('button', category);
    await phone.scroll();
  }
  await phone.press('button', `Product title: ${samples.polo.name}`);
  await phone.press('radio', 'Color - Navy');
  await phone.scroll();
  expect(phone.words()).toContain('You May Also Like');
  await phone.press('radio', 'M');
  await phone.press('button', /^Add to bag/i);
}

async function payByCard(phone: Phone) {
  await phone.press('button', /view.*bag/i);
  await phone.press('button', 'Checkout');
  await phone.press('button', /^(Proceed to )?Checkout/);
  // As the phone's contacts have them.
  await phone.autofill({ 'Phone Number': '+1 (816) 555-0142', 'ZIP Code': '64063 1234' });
  // The email ends in a space and the state is written in full, so the order has to go through
  // with both.
  await phone.fill({
    Email: 'guest@example.com ',
    'First Name': 'Maya',
    'Last Name': 'Lindqvist',
    'Street Address': "12 St. Mary's Rd",
    City: "Lee's Summit",
    'State Abbreviation': 'Missouri',
  });
  await phone.press('button', 'Save & Continue');
  await phone.press('radio', /^Delivery option - Standard/);
  await phone.press('button', 'Save & Continue');
  // The month leads on to the year, but the keys come quicker.
  const { YY: year, ...card } = cardTexts();
  // The year is taken out of the fields and typed on after the month: "01" and "30" go into MM as
  // "0130". The order succeeds only if the surplus digits reach the year.
  await phone.fill({ ...card, MM: card.MM + year });
  await phone.press('button', 'Place Order');
  await phone.wait(5000);
}

/**
 * Three plain installations, then three screens on two bundles each, which makes nine.
 */
const INSTALLATIONS: (Installation & { brand: 'qm' | 'tamsel' })[] = [
  { bundle: 'ios', brand: 'qm' },
  { bundle: 'android', brand: 'tamsel' },
  { bundle: 'android-release', brand: 'qm' },
  ...[{ width: 320, height: 568 }, { fontScale: 1.3 }, { width: 360, fontScale: 2 }].flatMap((screen) => [
    { bundle: 'ios' as const, brand: 'tamsel' as const, screen },
    { bundle: 'android' as const, brand: 'qm' as const, screen },
  ]),
];

for (const { bundle, brand, screen } of INSTALLATIONS) {
  // The defaults serve only the title. The phone gets the screen as it was given, possibly
  // undefined.
  const { width = 390, fontScale = 1 } = screen ?? {};
  test(
    `a guest of ${brand} pays by card on the ${bundle} bundle, ${width} points, text at ${fontScale}`,
    onPhone({ bundle, brand, screen }, async (phone, { shop }) => {
      await addPoloToBag(phone, brand);
      await payByCard(phone);

      // Counted after the five seconds that payByCard waits at its end, so a second charge within
      // that time fails the test as well.
      expect(shop.charges).toHaveLength(1);
      await phone.see(new RegExp(`${shop.charges[0]?.orderNumber}`));
      expect(phone.words()).toContain(`$${shop.charges[0]?.amount}`);
    }),
  );
}
