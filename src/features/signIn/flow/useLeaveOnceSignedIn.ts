import { useEffect } from 'react';
import { usePlace } from '@/platform/navigation/InViewContext';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { useAppSelector } from '@/state/hooks';
import { getIsLoggedIn } from '@/state/selectors/account';

/** For a sign-in's screens: those that are out of sight when somebody has signed in have nothing left to ask. */
export function useLeaveOnceSignedIn(): void {
  const isLoggedIn = useAppSelector(getIsLoggedIn);
  const { isInView } = usePlace();
  const closeScreen = useCloseScreen();

  const leaveUnseen = useEffectEvent(() => {
    if (!isInView()) void closeScreen();
  });
  useEffect(() => {
    if (isLoggedIn) leaveUnseen();
  }, [isLoggedIn]);
}
