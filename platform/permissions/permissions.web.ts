/*
 * Simulates the system's permission prompts in a browser. Answers are remembered, and a request
 * that needs asking waits in a queue, so two alerts are never open at once.
 */
import { alert } from '@/platform/alert/alert';
import { permissionTexts, rememberAnswer, rememberedStatus } from './simulatedPermissions';
import type { Permission, PermissionStatus, Permissions } from './types';

async function prompt(permission: Permission): Promise<PermissionStatus> {
  // Asks again about the status, as an earlier prompt in the queue may have settled it: of two
  // waiting requests for one permission, the second shows nothing once the first is allowed.
  if (rememberedStatus(permission) === 'denied') {
    const isAllowed = await new Promise<boolean>((resolve) =>
      alert(`Allow this app to ${permissionTexts[permission].wish}?`, undefined, [
        { text: 'Don’t Allow', onPress: () => resolve(false) },
        { text: 'Allow', onPress: () => resolve(true) },
      ]),
    );
    rememberAnswer(permission, isAllowed);
  }
  return rememberedStatus(permission);
}

let lastPrompt: Promise<unknown> = Promise.resolve();

export const permissions: Permissions = {
  check: async (permission) => rememberedStatus(permission),
  request(permission) {
    if (rememberedStatus(permission) !== 'denied') return permissions.check(permission);
    // A phone shows its prompts one after the other.
    const answer = lastPrompt.then(() => prompt(permission));
    // The queue goes on after a failed prompt; only its own caller sees the error.
    lastPrompt = answer.catch(() => undefined);
    return answer;
  },
};
