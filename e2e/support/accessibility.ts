import AxeBuilder from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';

/** Fails on axe's serious and critical findings. Contrast is left out, as the brands' palette fixes it. */
export async function expectAccessible(page: Page, screen: string) {
  // To load axe takes several times as long as to run it. Only a page with frames needs it anew, in each of them.
  const isAlone = page.frames().length === 1;
  const isLoaded = isAlone && (await page.evaluate(() => 'axe' in window));
  const { violations } = await new AxeBuilder({ page, axeSource: isLoaded ? ';' : undefined })
    .setLegacyMode(isAlone)
    .options({ resultTypes: ['violations'] })
    .disableRules('color-contrast')
    .analyze();
  const findings = violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html.slice(0, 240)}`));
  expect.soft(findings, screen).toEqual([]);
}
