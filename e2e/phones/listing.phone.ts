/*
 * Scrolls a long listing down and back to the top, and expects prices in view at every stop.
 */
import { expect, test } from '@playwright/test';
import { appLink } from '@/e2e/support/appLink';
import { sampleCategories } from '@/sandbox/catalogue/samples';
import { onPhone } from './onPhone';

for (const bundle of ['ios', 'android'] as const) {
  test(
    `a listing shows products as far as it is scrolled on the ${bundle} bundle`,
    onPhone({ bundle }, async (phone) => {
      await phone.find('tab', 'Account');
      await phone.openLink(appLink(`shop/pindex/${sampleCategories.of120}`));
      await phone.find('button', /^Product title/);
      for (const y of [600, 1800, 3600, 0]) {
        await phone.scrollTo(y);
        await phone.wait(1000);
        // Counts only texts that start with a dollar sign and whose y lies between 100 and 700,
        // both excluded, so a price at 700 is left out.
        const prices = phone
          .places()
          .filter(([text, place]) => /^\$/.test(text) && place.y > 100 && place.y < 700);
        expect(prices, `at ${y}`).not.toEqual([]);
      }
    }),
  );
}
