import { useEffect, useRef, useState } from 'react';
import { explainFaceIdDenial, isFaceIdDenial } from '@/foundation/biometrics/faceIdDenial';
import { logError } from '@/foundation/errors/logError';
import { useOneAtATime } from '@/foundation/hooks/useOneAtATime';
import { useTimedFlag } from '@/foundation/hooks/useTimedFlag';
import { followRequest } from '@/foundation/utils/followRequest';
import { useAppSelector } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import {
  changePreference,
  type DevicePreferences,
  initPreferencesStore,
  type PreferenceName,
} from './preferences';

const ALL_OFF = { biometrics: false, notifications: false, email: false, geo: false };

export function usePreferences() {
  const customerId = useAppSelector(getCustomerId);
  const [preferences, setPreferences] = useState<DevicePreferences>({ values: ALL_OFF });
  const [hasFailed, setHasFailed] = useTimedFlag();
  const isFaceIdDenied = useRef(false);
  const { runAlone } = useOneAtATime();

  useEffect(() => followRequest(initPreferencesStore(), setPreferences), []);

  async function change(name: PreferenceName, wanted: boolean) {
    if (name === 'biometrics' && isFaceIdDenied.current) explainFaceIdDenial();
    setHasFailed(false);
    try {
      const value = await changePreference(name, wanted, { ...preferences, customerId });
      setPreferences((latest) => ({ ...latest, values: { ...latest.values, [name]: value } }));
    } catch (error) {
      if (isFaceIdDenial(error)) isFaceIdDenied.current = true;
      else setHasFailed(true);
      logError(error);
    }
  }

  // A second prompt would come up behind the first, and its answer would win.
  const onSwitchChange = (name: PreferenceName, wanted: boolean) =>
    name === 'biometrics' ? runAlone(() => change(name, wanted)) : change(name, wanted);

  return { ...preferences, hasFailed, onSwitchChange };
}
