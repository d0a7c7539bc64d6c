import isEmpty from 'lodash/isEmpty';
import { useEffect } from 'react';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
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
