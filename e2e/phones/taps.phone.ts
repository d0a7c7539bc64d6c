import { expect, test } from '@playwright/test';
import { onPhone } from './onPhone';

test(
  'an iPhone’s tap counts while a carousel glides by itself, and a drag is none',
  onPhone({ bundle: 'ios' }, async (phone) => {
    await phone.press('tab', 'Discover');
    await phone.press('tab', /brands/i);
    await phone.press('button', 'Davrin Olvesk');
    await phone.see(/build the wardrobe/i);

    // After the first one the row glides back to its card, which is not the finger's doing.
    for (const distance of [100, 100]) await phone.drag('button', 'Carousel product card', distance);
    expect(phone.words()).not.toContain('Expand product image');

    // The deck of cards below moves on every six seconds.
    await phone.hold('button', 'Carousel product card', 7000);
    await phone.find('button', 'Expand product image');
  }),
);
