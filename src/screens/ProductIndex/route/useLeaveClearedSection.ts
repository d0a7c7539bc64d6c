import isEmpty from 'lodash/isEmpty';
import { useEffect } from 'react';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { usePIPProvider } from '@/screens/ProductIndex/provider/usePIPProvider';

/** A section shown in full returns to the listing with all sections when its last chip is removed. */
export function useLeaveClearedSection(isSection: boolean) {
  const navigator = useNavigator();
  const { query, previousQuery } = usePIPProvider();
  const isCleared = isSection && isEmpty(query.refinements) && !isEmpty(previousQuery.refinements);

  useEffect(() => {
    if (isCleared) void navigator.pop();
  }, [isCleared, navigator]);
}
