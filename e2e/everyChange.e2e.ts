/*
 * Carries out the changes that changesOf picks for a brand, one test for each group, as a
 * signed-in member on the page. shopperAt turns the app into the few actions that makeChange is
 * given along with the sandbox. The changes of a group share one launch and one sign-in, so each
 * starts from where the one before it left the app.
 */
import type { App } from '@/e2e/support/App';
import { CHANGES, changesOf, makeChange, type Shopper } from '@/e2e/support/changes';
import { bottomTabs } from '@/e2e/support/locators';
import { signIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { wordsOn } from '@/e2e/support/wordsOn';

/** Of several controls of one name, the last lies on top. */
const shopperAt = (app: App): Shopper => ({
  openLink: (url) => app.openLink(url),
  press: (role, name) =>
    app.page.getByRole(role, { name, exact: true, disabled: false }).filter({ visible: true }).last().click(),
  async fill(texts) {
    for (const [name, text] of Object.entries(texts)) {
      const field = app.page.getByRole('textbox', { name, exact: true }).filter({ visible: true }).last();
      await field.fill(text);
      // Without this the last field filled would keep the focus, and its blur would not have fired
      // by the next step.
      await field.blur();
    }
  },
  see: (words) => expect.poll(() => wordsOn(app.page)).toMatch(words),
  wait: (ms) => app.page.waitForTimeout(ms),
});

for (const [brand, os] of [
  ['qm', 'ios'],
  ['tamsel', 'android'],
] as const) {
  for (const { group, changes } of changesOf(brand, CHANGES)) {
    test(`a member of ${brand} changes ${group}`, { tag: '@slow-network-only' }, async ({
      app,
      page,
      sandbox,
    }) => {
      await app.launch({ brand, os });
      await expect(bottomTabs(page)).toBeVisible();
      await signIn(page);
      for (const change of changes)
        await test.step(change.name, () => makeChange(shopperAt(app), sandbox, change));
    });
  }
}
