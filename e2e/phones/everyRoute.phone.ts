/*
 * Opens the sample routes of both brands by link, on ten installations that differ in bundle,
 * screen and text size, and looks for what each route should show and for words that match SLIPS.
 * A chunk of routes shares one test and one running app, so each route opens on top of what the
 * one before left.
 */
import { expect, test } from '@playwright/test';
import { chunk } from 'es-toolkit/array/chunk';
import { appLink } from '@/e2e/support/appLink';
import { type Brand, routeSamples, SLIPS } from '@/e2e/support/routeSamples';
import { onPhone, signIn } from './onPhone';
import type { Installation } from './Phone';

const ROUTES_PER_TEST = 14;
const BRANDS: Brand[] = ['qm', 'tamsel'];
const SCREENS = [
  { width: 390, height: 844 },
  { width: 320, height: 568 },
];

const INSTALLATIONS: (Installation & { brand: Brand; screen: { width: number; fontScale?: number } })[] = [
  ...BRANDS.flatMap((brand) =>
    (['ios', 'android'] as const).flatMap((bundle) => SCREENS.map((screen) => ({ brand, bundle, screen }))),
  ),
  // One shopper in five has larger text.
  { brand: 'qm', bundle: 'android', screen: { width: 360, fontScale: 1.3 } },
  { brand: 'tamsel', bundle: 'ios', screen: { width: 375, fontScale: 1.3 } },
];

for (const installation of INSTALLATIONS) {
  const { brand, bundle, screen } = installation;
  // A member sees more, and everything is hardest to fit on a small phone.
  const isMemberToo = screen.width === 320 && bundle === (brand === 'qm' ? 'ios' : 'android');
  // Two of the ten installations run their routes a second time as a member: qm on ios and tamsel
  // on android, both 320 points wide.
  for (const shopper of isMemberToo ? ['guest', 'member'] : ['guest']) {
    for (const routes of chunk(routeSamples(brand), ROUTES_PER_TEST)) {
      test(
        `${brand}, ${bundle}, ${screen.width} points, text at ${screen.fontScale ?? 1}: a ${shopper} opens the routes from ${routes[0]?.pattern} on`,
        onPhone(installation, async (phone) => {
          await phone.find('tab', 'Account');
          if (shopper === 'member') await signIn(phone);

          for (const { pattern, path, shows, back } of routes) {
            await test.step(pattern, async () => {
              await phone.openLink(appLink(path));
              await phone.see(shows);
              // Being soft, a match here fails the test but still lets the remaining routes open.
              expect.soft(phone.words(), pattern).not.toMatch(SLIPS);
              if (back !== 'tabs' && back !== 'itself') await phone.press('button', back);
            });
          }
        }),
      );
    }
  }
}
