/*
 * Types a word into the search on both systems and opens a suggestion, which counts as opened once
 * the product's picture is found.
 */
import { test } from '@playwright/test';
import { onPhone } from './onPhone';

for (const bundle of ['ios', 'android'] as const) {
  test(
    `a guest gets suggestions for what is typed into the search on the ${bundle} bundle, and opens one`,
    onPhone({ bundle }, async (phone) => {
      await phone.press('button', /search/i);
      await phone.fill({ 'search bar': 'polo' });
      await phone.see(/Cotton Polo/);
      await phone.press('button', /Cotton Polo/);
      await phone.find('button', 'Expand product image');
    }),
  );
}
