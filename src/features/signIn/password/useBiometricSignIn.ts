/*
 * Drives one switch that has two meanings, chosen at the moment it is flipped. With the remembered
 * address in the form and no password, it prompts, then passes the stored credentials to `login`.
 * Otherwise it prompts and keeps the answer in `isOn`. Errors from either path meet in
 * `onUseBiometrics`, which remembers a Face ID denial apart from other failures.
 */
import { useState } from 'react';
import { getBiometricsEmailPassword } from '@/commerce/storage/credentials';
import type { Credentials } from '@/commerce/tokens/types';
import { type BiometryType, biometrics } from '@/foundation/biometrics/biometrics';
import { explainFaceIdDenial, isFaceIdDenial } from '@/foundation/biometrics/faceIdDenial';
import { logError } from '@/foundation/errors/logError';
import { useTimedFlag } from '@/foundation/hooks/useTimedFlag';
import { keys, string } from '@/foundation/i18n/i18n';
import type { LoginAttempt } from './useLogin';

interface BiometricSignInOptions {
  biometricEmail?: string;
  /** What the form holds now. */
  typed: Credentials;
  login: (attempt: LoginAttempt, typed: Credentials) => Promise<unknown>;
}

/** The form's one switch: it signs the remembered account in, or else enrols the next sign-in. */
export function useBiometricSignIn({ biometricEmail, typed, login }: BiometricSignInOptions) {
  const [isOn, setIsOn] = useState(false);
  const [isFaceIdDenied, setIsFaceIdDenied] = useState(false);
  const [hasError, setHasError] = useTimedFlag();

  async function signInByBiometrics(type: BiometryType) {
    const credentials = await getBiometricsEmailPassword();
    // Missing credentials or an unconfirmed prompt leave the switch as it was, and `login` is not
    // called.
    if (!credentials || !(await biometrics.simplePrompt(type, string(keys.biometrics.signin)))) return;
    setIsOn(true);
    await login({ credentials, useBiometrics: true, isBiometricSignIn: true }, typed);
  }

  async function onUseBiometrics(type: BiometryType, turnOn: boolean) {
    setHasError(false);
    if (isFaceIdDenied) explainFaceIdDenial();
    try {
      if (turnOn && biometricEmail === typed.email && !typed.password) await signInByBiometrics(type);
      else setIsOn(turnOn && (await biometrics.simplePrompt(type)));
    } catch (error) {
      logError(error);
      // A denial raises no `hasError`; its explanation comes on the next flip.
      if (isFaceIdDenial(error)) setIsFaceIdDenied(true);
      else setHasError(true);
    }
  }

  return { isOn, hasError, onUseBiometrics };
}
