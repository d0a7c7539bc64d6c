import { expect, test } from '@playwright/test';
import { changesOf, fillMembersBag, makeChange } from '@/e2e/support/changes';
import { onPhone, signIn } from './onPhone';

for (const installation of [
  { bundle: 'ios', brand: 'qm' },
  { bundle: 'android', brand: 'tamsel' },
] as const) {
  for (const { group, changes } of changesOf(installation.brand)) {
    test(
      `a member of ${installation.brand} changes ${group} on the ${installation.bundle} bundle`,
      onPhone(installation, async (phone, sandbox) => {
        fillMembersBag(sandbox.shop);
        await signIn(phone);
        for (const change of changes) await test.step(change.name, () => makeChange(phone, sandbox, change));
      }),
    );
  }

  test(
    `a guest of ${installation.brand} joins on the ${installation.bundle} bundle`,
    onPhone(installation, async (phone, { shop }) => {
      await phone.press('tab', 'Account');
      await phone.press('button', 'Create Account');
      await phone.fill({ 'Email Address': 'noor@example.com', Password: 'Another#9753', Name: 'Noor' });
      await phone.press('button', 'Create account');
      // The main brand asks new members for their taste, and the other goes on to its feed.
      await phone.see(/Skip for now|REFINE/);
      expect([...shop.members.values()].at(-1)?.email).toBe('noor@example.com');
    }),
  );
}
