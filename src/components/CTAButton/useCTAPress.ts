import { debounce } from 'es-toolkit/function/debounce';
import { useState } from 'react';
import { CTA_DEBOUNCE_TIMEOUT } from '@/foundation/constants/timing';
import { useSettledOnLeave } from '@/foundation/hooks/useSettledOnLeave';
import { recordFailure } from '@/platform/failures/recordFailure';
import { playHaptic } from '@/platform/haptics/playHaptic';
import { useLatest } from '@/platform/utils/useLatest';

export interface CTAPressOptions {
  /** The button is busy until the result settles. A failure ends there: show it from the handler. */
  handleOnPress?: () => unknown;
  disabled?: boolean;
  /** The caller's own wait: shows the spinner and refuses presses. */
  loading?: boolean;
  /** Runs the handler once, half a second after the last of a burst of presses. */
  enableDebounce?: boolean;
  useHaptics?: boolean;
}

export function useCTAPress(options: CTAPressOptions): { isBusy: boolean; press: () => void } {
  const latest = useLatest(options);
  const [isBusy, setBusy] = useState(false);

  // Made once, so that a redraw between two taps cannot leave two waits running.
  const [[press, runAfterBurst]] = useState(() => {
    // A second tap can arrive before the button has been redrawn as busy.
    let isRunning = false;

    async function run(handleOnPress: CTAPressOptions['handleOnPress']) {
      const { disabled, loading, useHaptics } = latest.current;
      if (!handleOnPress || isRunning || disabled || loading) return;
      isRunning = true;
      setBusy(true);
      try {
        await handleOnPress();
        if (useHaptics) playHaptic('notificationSuccess');
      } catch (error) {
        recordFailure(error);
        if (useHaptics) playHaptic('notificationError');
      } finally {
        isRunning = false;
        setBusy(false);
      }
    }

    const runAfterBurst = debounce(run, CTA_DEBOUNCE_TIMEOUT);
    // The handler of the press knows what the shopper saw then, such as the size that was chosen.
    const press = () => {
      const { enableDebounce, handleOnPress } = latest.current;
      void (enableDebounce ? runAfterBurst(handleOnPress) : run(handleOnPress));
    };
    return [press, runAfterBurst] as const;
  });
  useSettledOnLeave(runAfterBurst);

  return { isBusy, press };
}
