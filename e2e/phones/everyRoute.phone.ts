import { expect, test } from '@playwright/test';
import chunk from 'lodash/chunk';
import { appLink } from '@/e2e/support/appLink';
import { type Brand, routeSamples, SLIPS } from '@/e2e/support/routeSamples';
import { onPhone } from './onPhone';

const ROUTES_PER_TEST = 14;
const BRANDS: Brand[] = ['qm', 'tamsel'];
const SCREENS = [
  { width: 390, height: 844 },
  { width: 320, height: 568 },
];

for (const brand of BRANDS) {
  for (const bundle of ['ios', 'android'] as const) {
    for (const screen of SCREENS) {
      for (const routes of chunk(routeSamples(brand), ROUTES_PER_TEST)) {
        test(
          `${brand}, ${bundle}, ${screen.width} points: a guest opens the routes from ${routes[0]?.pattern} on`,
          onPhone({ bundle, brand, screen }, async (phone) => {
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
  }
}
