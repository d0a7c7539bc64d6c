import { useEffect, useState } from 'react';
import { type BiometryType, biometrics } from '@/foundation/biometrics/biometrics';
import { logError } from '@/foundation/errors/logError';
import { useTimedFlag } from '@/foundation/hooks/useTimedFlag';

/** A switch that turns on only for someone who passes the sensor. */
export function useBiometricEnrolment(setIsOn: (isOn: boolean) => void) {
  const [biometryType, setBiometryType] = useState<BiometryType>();
  const [hasError, setHasError] = useTimedFlag();

  useEffect(() => {
    biometrics.isAvailable().then(setBiometryType, logError);
  }, []);

  async function toggle(type: BiometryType, turnOn: boolean) {
    setHasError(false);
    try {
      setIsOn(turnOn && (await biometrics.simplePrompt(type)));
    } catch (error) {
      logError(error);
      setHasError(true);
    }
  }

  return { biometryType, hasError, toggle };
}
