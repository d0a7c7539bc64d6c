import { useMemo, useSyncExternalStore } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { AppStore } from '@/framework/app/types';
import { usePlace } from '@/platform/navigation/InViewContext';
import type { AppState } from './types';

export const useAppSelector = useSelector.withTypes<AppState>();

export const useAppDispatch = useDispatch.withTypes<AppStore['dispatch']>();

/** For a handler that needs the state as it is when it runs, without redrawing when it changes. */
export const useAppStore = useStore.withTypes<AppStore>();

/**
 * As `useAppSelector`, for what can wait while it is covered: it catches up when it is in view again. A failure cannot wait, or
 * the return into view would come too early to ask again.
 */
export function useAppSelectorInView<Value>(select: (state: AppState) => Value): Value {
  const { getState, subscribe } = useAppStore();
  const { isInView, changes } = usePlace();

  const selection = useMemo(() => {
    let latest = select(getState());
    return {
      read() {
        if (isInView()) latest = select(getState());
        return latest;
      },
      subscribe(onChange: () => void) {
        const endings = [subscribe(onChange), changes.subscribe(onChange)];
        return () => {
          for (const end of endings) end();
        };
      },
    };
  }, [getState, subscribe, isInView, changes, select]);
  return useSyncExternalStore(selection.subscribe, selection.read);
}
