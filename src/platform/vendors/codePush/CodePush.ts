/*
 * Simulates over-the-air updates with two storage records, one for the running package and one for
 * the pending package. Installing writes the pending record, and a restart moves it to running
 * before reloading.
 */
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { fetch } from '@/platform/http/fetch';
import { reloadApp } from '@/platform/reload/reloadApp';
import { storage } from '@/platform/storage/storage';
import { recordingSdk } from '@/platform/vendors/recording';
import type { UpdateModule } from './types';

const RUNNING = 0;
const PENDING = 1;
const keyOf = (state: number) => `sandbox.update.${state === RUNNING ? 'running' : 'pending'}`;

/** Downloads and checks a package, and remembers which one is installed. The script stays the same. */
export const CodePush: UpdateModule | undefined = recordingSdk<UpdateModule>('codePush', {
  codePushUpdateStateRunning: RUNNING,
  codePushUpdateStatePending: PENDING,
  codePushInstallModeImmediate: 0,

  async getUpdateMetadata(state) {
    const stored = await storage.getItem(keyOf(state));
    return stored ? JSON.parse(stored) : undefined;
  },
  async downloadUpdate(update) {
    const script = await (await fetch(update.downloadUrl)).text();
    // The hash is taken over the text encoded as UTF-8 and compared as lowercase hex.
    if (bytesToHex(sha256(utf8ToBytes(script))) !== update.packageHash) {
      throw new Error('The download is not the package that was released.');
    }
    return update;
  },
  installUpdate: ({ label, deploymentKey }) =>
    storage.setItem(keyOf(PENDING), JSON.stringify({ label, deploymentKey })),
  async restartApp(onlyIfUpdateIsPending) {
    const pending = await storage.getItem(keyOf(PENDING));
    if (pending) {
      // Written before the pending record is removed, so an interruption between the two cannot
      // lose the update.
      await storage.setItem(keyOf(RUNNING), pending);
      await storage.removeItem(keyOf(PENDING));
    }
    // With nothing pending, `true` does nothing and `false` still reloads.
    if (pending || !onlyIfUpdateIsPending) await reloadApp();
  },
});
