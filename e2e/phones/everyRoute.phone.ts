import { expect, test } from '@playwright/test';
import chunk from 'lodash/chunk';
import { appLink } from '@/e2e/support/appLink';
import { routeSamples, SLIPS } from '@/e2e/support/routeSamples';
import { onPhone } from './onPhone';

const ROUTES_PER_TEST = 28;

for (const [brand, bundle] of [
  ['qm', 'ios'],
  ['tamsel', 'android'],
] as const) {
  for (const routes of chunk(routeSamples(brand), ROUTES_PER_TEST)) {
    test(
      `a guest of ${brand} opens the routes from ${routes[0]?.pattern} on, on the ${bundle} bundle`,
      onPhone({ bundle, brand }, async (phone) => {
        await phone.find('tab', 'Account');

        for (const { pattern, path, shows, back } of routes) {
          await test.step(pattern, async () => {
            await phone.openLink(appLink(path));
            await phone.see(shows);
            expect.soft(phone.words(), pattern).not.toMatch(SLIPS);
            if (back !== 'tabs' && back !== 'itself') await phone.press('button', back);
          });
        }
      }),
    );
  }
}
