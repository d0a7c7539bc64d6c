/*
 * Fills in the shopper's styles after the listing has opened and tells the caller how long to show
 * a ghost. Two independent effects do this: one waits for the account to be known and then sets
 * the query, the other waits for the launch's loading to end and then drops the ghost.
 */
import { useEffect, useState } from 'react';
import type { ProductQuery } from '@/commerce/records/listing';
import { MY_STYLE_REFINEMENT_ID } from '@/foundation/constants/refinements';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import type { PIPContextValue } from '@/screens/ProductIndex/provider/usePIPProvider';
import { useAppSelector } from '@/state/hooks';
import { getIsAccountKnown } from '@/state/selectors/account';
import { getAccountLoadingDuringAppLaunch } from '@/state/selectors/global';
import { hasStyleRefinement, normalizeStylePreferences } from './styleRefinement';

const APPLY_DELAY_MS = 800;
/**
 * Longer than `APPLY_DELAY_MS`, so when both timers start together the styles are set 200 ms
 * before the ghost goes.
 */
const GHOST_MS = 1000;

/**
 * Adds the shopper's styles to a listing that a link opened before the account was there. The products wait for that at a launch,
 * but not for an account that cannot be read then.
 */
export function useStyleRefinementQuery(
  query: ProductQuery,
  routeQuery: ProductQuery,
  setQuery: PIPContextValue['setQuery'],
  preferences: readonly string[] = [],
) {
  const isAccountLoading = useAppSelector(getAccountLoadingDuringAppLaunch);
  const isAccountKnown = useAppSelector(getIsAccountKnown);
  // Keeps the first render's answer. Computed anew, it would turn false once the account is known,
  // and the styles would not be added.
  const [isAhead] = useState(hasStyleRefinement(routeQuery) && !isAccountKnown);
  const [showGhostScreen, setShowGhostScreen] = useState(isAhead && Boolean(isAccountLoading));

  const addStyles = useEffectEvent(() => {
    const styles = normalizeStylePreferences(preferences);
    if (styles.length === 0 || hasStyleRefinement(query)) return;
    // Builds on the held query, so its other refinements are kept.
    setQuery((held) => ({ ...held, refinements: { ...held.refinements, [MY_STYLE_REFINEMENT_ID]: styles } }));
  });

  useEffect(() => {
    if (!isAhead || !isAccountKnown) return;
    const timer = setTimeout(() => addStyles(), APPLY_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isAhead, isAccountKnown]);

  useEffect(() => {
    if (!showGhostScreen || isAccountLoading) return;
    const timer = setTimeout(() => setShowGhostScreen(false), GHOST_MS);
    return () => clearTimeout(timer);
  }, [showGhostScreen, isAccountLoading]);

  return { showGhostScreen };
}
