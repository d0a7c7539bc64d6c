/*
 * Registers a phone test for each group of changes, for five pairings of bundle, brand and
 * shopper. A test makes its group's changes in order, each as a named step in the same app and
 * sandbox, so a later change meets whatever the earlier ones left behind.
 */
import { test } from '@playwright/test';
import { CHANGES, changesOf, makeChange } from '@/e2e/support/changes';
import { onPhone, signIn } from './onPhone';
import { BY_GUESTS, BY_MEMBERS, ON_IOS } from './phoneChanges';

/** Nobody waits for late answers here: only the phone's own time passes. Pictures are taken of screens at rest. */
const answerDelay = process.env.PICTURES ? 0 : 2000;

// Where spread objects share a key, the later one replaces the group, so ON_IOS wins over CHANGES.
for (const { bundle, brand, by, groups } of [
  { bundle: 'ios', brand: 'qm', by: 'guest', groups: BY_GUESTS },
  { bundle: 'android', brand: 'tamsel', by: 'guest', groups: BY_GUESTS },
  { bundle: 'ios', brand: 'qm', by: 'member', groups: { ...CHANGES, ...BY_MEMBERS, ...ON_IOS } },
  { bundle: 'android', brand: 'tamsel', by: 'member', groups: { ...CHANGES, ...BY_MEMBERS } },
  { bundle: 'ios', brand: 'tamsel', by: 'member', groups: ON_IOS },
] as const) {
  for (const { group, changes } of changesOf(brand, groups)) {
    test(
      `a ${by} of ${brand} changes ${group} on the ${bundle} bundle, on a slow network`,
      onPhone({ bundle, brand, answerDelay }, async (phone, sandbox) => {
        await phone.find('tab', 'Account');
        if (by === 'member') await signIn(phone);
        for (const change of changes) await test.step(change.name, () => makeChange(phone, sandbox, change));
      }),
    );
  }
}
