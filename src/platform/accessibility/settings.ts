import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { recordFailure } from '@/platform/failures/recordFailure';

function useSetting(event: 'reduceMotionChanged' | 'screenReaderChanged', ask: () => Promise<boolean>) {
  const [isOn, setOn] = useState(false);

  useEffect(() => {
    const changes = AccessibilityInfo.addEventListener(event, setOn);
    // Off is what it starts as, and to set it again can cost a drawing.
    ask().then((answer) => answer && setOn(true), recordFailure);
    return () => changes.remove();
  }, [event, ask]);

  return isOn;
}

/** Whether the user has asked the system for less motion. */
export const useReducedMotion = (): boolean =>
  useSetting('reduceMotionChanged', AccessibilityInfo.isReduceMotionEnabled);

/** Whether VoiceOver or TalkBack is on. */
export const useScreenReader = (): boolean =>
  useSetting('screenReaderChanged', AccessibilityInfo.isScreenReaderEnabled);

/** Whether a page may be read on without being scrolled: VoiceOver and TalkBack jump from heading to heading. */
export const useReadsAhead = useScreenReader;
