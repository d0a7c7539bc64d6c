import { reportFailure } from '@/foundation/errors/reportFailure';
import { useOneAtATime } from '@/foundation/hooks/useOneAtATime';

interface PullSettings {
  refreshControl?: () => unknown;
  isLoading?: boolean;
}

/** What a list needs for a pull to refresh. A reload by age leaves the list where it is. */
export function usePull({ refreshControl, isLoading = false }: PullSettings, isEmpty: boolean) {
  const { isRunning, runAlone } = useOneAtATime();
  if (!refreshControl) return undefined;
  return {
    onRefresh: () =>
      void runAlone(async () => {
        const { error } = Object(await refreshControl());
        // The list that stays does not tell.
        if (error && !isEmpty) reportFailure(error);
      }),
    refreshing: isRunning || (isEmpty && isLoading),
  };
}
