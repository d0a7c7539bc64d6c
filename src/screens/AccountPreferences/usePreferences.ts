/*
 * Joins the stored preferences to the switches of the screen. A query reads them, `change` carries
 * out what was wanted and then reads again, so the switches show what was really saved and not
 * what was asked for. Errors end here: they are logged, and set either the timed failure flag or
 * the note about a Face ID denial.
 */
import { useQuery } from '@tanstack/react-query';
import { useRef } from 'react';
import { explainFaceIdDenial, isFaceIdDenial } from '@/foundation/biometrics/faceIdDenial';
import { logError } from '@/foundation/errors/logError';
import { useOneAtATime } from '@/foundation/hooks/useOneAtATime';
import { useTimedFlag } from '@/foundation/hooks/useTimedFlag';
import { useAppSelector } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import {
  changePreference,
  type DevicePreferences,
  initPreferencesStore,
  type PreferenceName,
} from './preferences';

/**
 * Stands in until the first read has finished.
 */
const ALL_OFF = { biometrics: false, notifications: false, email: false, geo: false };

export function usePreferences() {
  const customerId = useAppSelector(getCustomerId);
  const { data: preferences = { values: ALL_OFF }, refetch } = useQuery<DevicePreferences>({
    queryKey: ['devicePreferences'],
    queryFn: initPreferencesStore,
    // The shopper may come from the settings of the phone.
    refetchOnWindowFocus: 'always',
  });
  const [hasFailed, setHasFailed] = useTimedFlag();
  // A ref is enough, as nothing is drawn from it; it is looked at on the next try.
  const isFaceIdDenied = useRef(false);
  const { runAlone } = useOneAtATime();

  async function change(name: PreferenceName, wanted: boolean) {
    if (name === 'biometrics' && isFaceIdDenied.current) explainFaceIdDenial();
    setHasFailed(false);
    try {
      await changePreference(name, wanted, { ...preferences, customerId });
      // Also needed after a prompt that was turned down, which throws nothing and leaves the old
      // value in place.
      await refetch();
    } catch (error) {
      // A denial raises no banner. It is remembered, and the next press on the biometrics switch
      // brings the explanation.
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
