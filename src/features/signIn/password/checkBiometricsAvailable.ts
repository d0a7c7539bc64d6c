/*
 * Collects what the sign-in form can offer from the device: the sensor type, the account stored
 * for it and a starting address. Failures of the two biometric reads are logged and count as
 * nothing found, so the plain remembered address can still be offered.
 */
import { getBiometricsEmailPassword } from '@/commerce/storage/credentials';
import { type BiometryType, biometrics } from '@/foundation/biometrics/biometrics';
import { logError } from '@/foundation/errors/logError';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue } from '@/foundation/storage/storageValues';

export interface RememberedSignIn {
  biometryType?: BiometryType;
  /** The account that the sensor can unlock. */
  biometricEmail?: string;
  /** What the e-mail field starts with. */
  email?: string;
}

export async function checkBiometricsAvailable(): Promise<RememberedSignIn> {
  const biometryType = (await biometrics.isAvailable().catch(logError)) ?? undefined;
  // Without a sensor the stored credentials are not read at all.
  const biometricEmail = biometryType && (await getBiometricsEmailPassword().catch(logError))?.email;
  // The sensor's account wins over the plain remembered address, so the field matches what the
  // switch would unlock. A failure of this last read is passed on to the caller.
  const email = biometricEmail ?? (await getStorageValue(AsyncStorageKeys.SignInEmail));
  return { biometryType, biometricEmail, email };
}
