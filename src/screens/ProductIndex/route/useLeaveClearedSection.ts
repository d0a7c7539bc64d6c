import { useEffect } from 'react';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { isEmpty } from '@/platform/utils/isEmpty';
import { usePIPProvider } from '@/screens/ProductIndex/provider/usePIPProvider';

/** A section shown in full returns to the listing with all sections when its last chip is removed. */
export function useLeaveClearedSection(isSection: boolean) {
  const closeScreen = useCloseScreen();
  const { query, previousQuery } = usePIPProvider();
  const isCleared = isSection && isEmpty(query.refinements) && !isEmpty(previousQuery.refinements);

  useEffect(() => {
    if (isCleared) void closeScreen();
  }, [isCleared, closeScreen]);
}
