import { useEffect, useEffectEvent, useState } from 'react';
import type { ProductQuery } from '@/commerce/records/listing';
import { MY_STYLE_REFINEMENT_ID } from '@/foundation/constants/refinements';
import type { PIPContextValue } from '@/screens/ProductIndex/provider/usePIPProvider';
import { useAppSelector } from '@/state/hooks';
import { getAccountLoadingDuringAppLaunch } from '@/state/selectors/global';
import { hasStyleRefinement, normalizeStylePreferences } from './styleRefinement';

const APPLY_DELAY_MS = 800;
const GHOST_MS = 1000;

/** Adds the shopper's styles to a listing that a link opened before the account had loaded. */
export function useStyleRefinementQuery(
  query: ProductQuery,
  routeQuery: ProductQuery,
  setQuery: PIPContextValue['setQuery'],
  preferences: readonly string[] = [],
) {
  const isAccountLoading = useAppSelector(getAccountLoadingDuringAppLaunch);
  const [showGhostScreen, setShowGhostScreen] = useState(
    hasStyleRefinement(routeQuery) && Boolean(isAccountLoading),
  );

  const addStyles = useEffectEvent(() => {
    const styles = normalizeStylePreferences(preferences);
    if (styles.length === 0 || hasStyleRefinement(query)) return;
    setQuery((held) => ({ ...held, refinements: { ...held.refinements, [MY_STYLE_REFINEMENT_ID]: styles } }));
  });

  useEffect(() => {
    if (!showGhostScreen || isAccountLoading) return;
    const timers = [
      setTimeout(() => addStyles(), APPLY_DELAY_MS),
      setTimeout(() => setShowGhostScreen(false), GHOST_MS),
    ];
    return () => timers.forEach(clearTimeout);
  }, [showGhostScreen, isAccountLoading]);

  return { showGhostScreen };
}
