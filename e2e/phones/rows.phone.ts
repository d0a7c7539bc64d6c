/*
 * Brings two horizontal rows on Android to their far end and then makes them shorter. One holds a
 * product's pictures, the other a listing's filter chips.
 */
import { test } from '@playwright/test';
import { appLink } from '@/e2e/support/appLink';
import { sampleCategories, samples } from '@/sandbox/catalogue/samples';
import { onPhone } from './onPhone';

// Whatever is pressed, no row may stand beyond its end: Android leaves that to the app.

test(
  'a product’s pictures follow on Android when the next colour has fewer',
  onPhone({ bundle: 'android' }, async (phone) => {
    await phone.find('tab', 'Account');
    await phone.openLink(appLink(`product/${samples.dress.id}`));
    await phone.press('radio', 'Color - Terracotta');
    // Moves on to later pictures, so that the row stands far along when the colour changes.
    for (const distance of [200, 200, 200]) await phone.drag('button', 'Expand product image', distance);
    await phone.press('radio', 'Color - White');
    await phone.see(/Color - White/);
  }),
);

test(
  'a listing’s chips follow on Android as they are removed',
  onPhone({ bundle: 'android' }, async (phone) => {
    const colours = ['Blue', 'White', 'Green', 'Gray', 'Black', 'Brown'];
    const query = colours.map((colour, index) => `refinements[color_groups][${index}]=${colour}`).join('&');
    await phone.find('tab', 'Account');
    await phone.openLink(appLink(`shop/pindex/${sampleCategories.of120}?${query}`));
    // Drags the chips towards the end of the row before any is removed.
    await phone.drag('button', 'Remove filter refinement - Brown', 1000);
    // Removes Brown, Black, Gray and Green, from the end backwards. Blue and White stay, so White
    // has to be visible after each step.
    for (const colour of colours.slice(2).reverse()) {
      await phone.press('button', `Remove filter refinement - ${colour}`);
      await phone.see(/Remove filter refinement - White/);
    }
  }),
);
