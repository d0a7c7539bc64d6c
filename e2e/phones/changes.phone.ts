import { test } from '@playwright/test';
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
}
