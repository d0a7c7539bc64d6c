/*
 * Asks the device for its sensor and guards a switch with that sensor's prompt. The caller owns
 * the switch's value.
 */
import { useQuery } from '@tanstack/react-query';
import { type BiometryType, biometrics } from '@/foundation/biometrics/biometrics';
import { logError } from '@/foundation/errors/logError';
import { useTimedFlag } from '@/foundation/hooks/useTimedFlag';

/** A switch that turns on only for someone who passes the sensor. */
export function useBiometricEnrolment(setIsOn: (isOn: boolean) => void) {
  const { data: biometryType } = useQuery({
    queryKey: ['biometryType'],
    // A query may not resolve to undefined, so a missing sensor is stored as null.
    queryFn: async () => (await biometrics.isAvailable()) ?? null,
  });
  const [hasError, setHasError] = useTimedFlag();

  async function toggle(type: BiometryType, turnOn: boolean) {
    setHasError(false);
    try {
      // Turning off skips the prompt. A prompt that throws skips setIsOn, so the switch keeps its
      // position.
      setIsOn(turnOn && (await biometrics.simplePrompt(type)));
    } catch (error) {
      logError(error);
      setHasError(true);
    }
  }

  return { biometryType, hasError, toggle };
}
