/*
 * Plays the system's permission prompts in a browser. The answers live in `simulatedPermissions`;
 * a request that still needs one waits in a queue, shows an alert and stores what was chosen.
 */
import { alert } from '@/platform/alert/alert';
import { setAppState } from '@/platform/appState/simulatedAppState';
import { createQueue } from '@/platform/utils/createQueue';
import { permissionTexts, rememberAnswer, rememberedStatus } from './simulatedPermissions';
import type { Permission, PermissionStatus, Permissions } from './types';

async function prompt(permission: Permission): Promise<PermissionStatus> {
  // Looked up again because an earlier prompt in the queue may have settled the same permission:
  // two requests for the camera at once show one alert.
  if (rememberedStatus(permission) === 'denied') {
    // As on a phone, the prompt is not the app's.
    setAppState('inactive');
    const isAllowed = await new Promise<boolean>((resolve) =>
      alert(`Allow this app to ${permissionTexts[permission].wish}?`, undefined, [
        { text: 'Don’t Allow', onPress: () => resolve(false) },
        { text: 'Allow', onPress: () => resolve(true) },
      ]),
    );
    rememberAnswer(permission, isAllowed);
    // Comes after the answer is stored, so that whoever checks on becoming active finds the new
    // status.
    setAppState('active');
  }
  return rememberedStatus(permission);
}

const inTurn = createQueue();

export const permissions: Permissions = {
  check: async (permission) => rememberedStatus(permission),
  request(permission) {
    // A settled or unavailable permission is answered at once, without waiting behind open
    // prompts.
    if (rememberedStatus(permission) !== 'denied') return permissions.check(permission);
    // A phone shows its prompts one after the other.
    return inTurn(() => prompt(permission));
  },
};
