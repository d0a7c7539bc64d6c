/*
 * Ages the stored shopper token and clears what an environment left on the device. Leaving runs
 * the secure clean-up on iOS first, then cookies and the plain store, and on Android ends by
 * ageing the token.
 */
import { env } from '@/framework/env/env';
import { alert } from '@/platform/alert/alert';
import { os } from '@/platform/device/device';
import { recordFailure } from '@/platform/failures/recordFailure';
import { cookieStore } from '@/platform/http/cookieStore';
import { secureStorage } from '@/platform/secureStorage/secureStorage';
import type { SecureStorageOptions } from '@/platform/secureStorage/types';
import { clearPlainStore, clearSecureItems } from './deviceStores';

const THREE_HOURS_MS = 10_800_000;

async function moveExpiryBack(options: SecureStorageOptions | undefined): Promise<void> {
  const name = env.app.keychain.TOKEN_ECOMMERCE;
  // Without options this stays undefined, is parsed as 'null' and ends in the same error as a
  // missing token.
  const stored = options && (await secureStorage.getItem(name, options));
  const token: { expiresAt?: string } | null = JSON.parse(stored ?? 'null');
  if (!token?.expiresAt) throw new Error('No token is stored');
  const expiresAt = new Date(new Date(token.expiresAt).getTime() - THREE_HOURS_MS).toISOString();
  // Other fields of the token are written back as they were; only `expiresAt` changes.
  await secureStorage.setItem(name, JSON.stringify({ ...token, expiresAt }), options);
}

/** Makes the stored shopper token look three hours older. A failure is told even when `quiet`. */
export async function setExpiredToken(options: SecureStorageOptions | undefined, { quiet = false } = {}) {
  try {
    await moveExpiryBack(options);
    if (!quiet) alert('EXPIRED TOKEN APPLIED');
  } catch (error) {
    recordFailure(error);
    alert('ERROR SET EXPIRED TOKEN');
  }
}

async function clearStorage(options: SecureStorageOptions | undefined): Promise<void> {
  await cookieStore.clearAll();
  await clearPlainStore();
  if (os === 'android') await setExpiredToken(options, { quiet: true });
}

/** Forgets what belongs to the running environment. It rejects only when iOS keeps a secure item. */
export async function leaveEnvironment(options: SecureStorageOptions | undefined): Promise<void> {
  // Not caught, so a failure here stops `MenuFrame` before it sets the new environment.
  if (os === 'ios') await clearSecureItems(options);
  // A failure here is only recorded, and the switch goes on.
  await clearStorage(options).catch(recordFailure);
}
