/*
 * Follows one path on both bundles, from the Discover tab through a brand's story to a product
 * card, whose press must bring up the product's picture button.
 */
import { test } from '@playwright/test';
import { onPhone } from './onPhone';

for (const bundle of ['ios', 'android'] as const) {
  test(
    `the products in a story are buttons on the ${bundle} bundle`,
    onPhone({ bundle }, async (phone) => {
      await phone.press('tab', 'Discover');
      await phone.press('tab', /brands/i);
      await phone.press('button', /Tamsel/);
      await phone.see(/Our younger label/);
      await phone.press('button', 'Carousel product card');
      await phone.find('button', 'Expand product image');
    }),
  );
}
